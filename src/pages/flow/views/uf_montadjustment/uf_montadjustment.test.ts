import { expect, it } from 'vitest'
import { openLayout, silence } from '@/flow/testing'
import form from '.'

const budgetChanged = '第2行年度预算已经发生变化，请退回至发起人节点。'
const appliedChanged = '第2行该月实际申请值已经发生变化，请退回至发起人节点'
const unchanged = { ndysfy: '120000.00', byjhfy: '10000', applyquota: '-2000' }

it.each<[string, object, string[]]>([
  ['exactly what was applied for is left', {}, []],
  ['another annual budget', { ndysfy: '125000' }, [budgetChanged]],
  ['a cent too little is left', { applyquota: '-2000.01' }, [appliedChanged]],
  ['both', { ndysfy: '', byjhfy: '' }, [budgetChanged, appliedChanged]],
  ['no reduction', { byjhfy: '100', applyquota: '0' }, []],
  ['a plan that is no number', { byjhfy: '待定' }, []],
  ['an annual budget that cannot be read', { secondmemu: 'silent', ndysfy: '1', applyquota: '-3000' }, [appliedChanged]],
])('warns of the row that no longer fits, and blocks nothing: %s', async (_, second, warnings) => {
  const uf_montadjustment_zb = [{}, second, {}].map((row, n) => ({ id: `row${n}`, ...unchanged, ...row }))
  const { said, submit, saved } = await openLayout(form, 'any', {
    tables: { uf_montadjustment_zb },
    lookups: {
      annualBudget: item => (item === 'silent' ? Promise.reject(silence) : [{ totaolamount: 120000 }]),
      appliedInMonth: () => [{ applyamount: '8000' }],
    },
  })
  expect([await submit(), said, saved]).toEqual([true, warnings, []])
})
