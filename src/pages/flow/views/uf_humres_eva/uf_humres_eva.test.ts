import { expect, it } from 'vitest'
import { openLayout, silence } from '@/flow/testing'
import form from '.'

const adapting = '8a8acee26cb54817016cd247165942fb'
const ofManagers = 'manageremark raterfile threecompereva threefile'

it.each([
  ['1', '30', 'uf_humres_evadetails', '问题反馈 评估结果'],
  ['1', '50', 'uf_humres_evadetails', '问题与建议 评估结果'],
  ['1', '', 'uf_humres_evadetails', '问题与建议 评估结果'],
  ['2', '50', 'summary uf_humres_pro attachment', '问题与建议 2月评估结果'],
  ['2', '49', `uf_humres_pro attachment ${ofManagers}`, '问题与建议 2月评估结果'],
  ['', '', `uf_humres_pro attachment ${ofManagers}`, '问题与建议 2月评估结果'],
])('fits the form to the month %j and the level %j', async (firstmonth, seclevel, hidden, labels) => {
  const lookups = { person: () => [{ seclevel }], explanation: () => [{ threecompereva: '良好' }] }
  const { page, formData, shown } = await openLayout(form, adapting, { main: { firstmonth }, lookups })
  const steered = `summary uf_humres_evadetails uf_humres_pro attachment ${ofManagers}`.split(' ')
  expect(steered.filter(key => !shown().includes(key)).sort()).toEqual(hidden.split(' ').sort())
  expect(['uf_humres_pro', 'evasults'].map(key => page.sheet.item(key).label).join(' ')).toBe(labels)
  expect(formData.threecompereva).toBe('良好')
})

it.each(['me', 'li'])('hides the history on %s from himself alone, at every node', async reqman => {
  for (const layout of form.layoutids)
    expect((await openLayout(form, layout, { main: { reqman } })).page.historyHidden).toBe(reqman === 'me')
})

it("hides what is a manager's when the level never comes", async () => {
  const { shown } = await openLayout(form, adapting, { main: { firstmonth: '2' }, lookups: { person: () => Promise.reject(silence) } })
  expect(shown().filter(key => `uf_humres_pro attachment ${ofManagers}`.split(' ').includes(key))).toEqual([])
})
