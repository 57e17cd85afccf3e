import { defineForm, field, type Layout, sum } from '..'
import { type ChangeSet, valuesOf } from './changes'
import { openLayout, silence } from '../testing'

/* A small form, and a server that stores it, for the tests of submissions. */
export const fields = {
  amount: field.money('金额'),
  large: field.text('大额'),
  note: field.text('备注'),
  total: field.money('合计'),
  days: field.integer('天数'),
  kind: field.select('类别', { cash: '现金', bill: '票据' }),
  owner: field.person('负责人'),
  attach: field.files('附件'),
  action: field.button('执行'),
  lines: field.table('明细', { name: field.text('名称'), price: field.money('单价'), count: field.integer('数量') }),
}
export type TrialLayout = Layout<typeof fields, any, any>

/** Opens a layout against a server that stores what is saved. `ends` says how the next attempts end; after them, well. */
export async function open(layout: TrialLayout, ...ends: ('cancelled' | 'save dropped' | 'save lost' | 'refused')[]) {
  const main: Record<string, string> = { id: 'main', amount: '100', large: '', note: '原有', total: '1' }
  const lines: Record<string, string>[] = [{ id: 'a', name: '原有', price: '1' }]
  let ids = 0
  const endsBy = (end: string) => ends[0] === end && !!ends.shift()
  function saveLayoutBusinessInfo({ changedata }: { changedata: ChangeSet[] }) {
    if (endsBy('save dropped')) throw silence
    for (const set of changedata) {
      const values = valuesOf(set)
      const row = set.tabletype === 'main' ? main : lines.find(({ id }) => id === values.id)
      if (set.operatetype === 'A') lines.push({ ...values, id: `new${ids++}` })
      else if (!row) throw new Error('no such row')
      else if (set.operatetype === 'M') Object.assign(row, values)
      else lines.splice(lines.indexOf(row), 1)
    }
    if (endsBy('save lost')) throw silence
  }
  const submitWorkflow = () => endsBy('refused') && Promise.reject(new Error('refused'))
  const lookups: Record<string, (...params: any[]) => unknown> = {
    book: () => '',
    store: amount => void (main.amount = amount),
    count: () => void (main.days = String(Number(main.days ?? 0) + 1)),
  }
  const form = defineForm('uf_trial', fields).workflow('trial', '试验', { layout })
  const opened = await openLayout(form, 'layout', {
    main,
    tables: { lines },
    lookups,
    confirms: () => !endsBy('cancelled'),
    endpoints: { saveLayoutBusinessInfo, submitWorkflow },
  })
  return { ...opened, main, lines, lookups, names: () => lines.map(({ name }) => name) }
}

export const addUp = ({ formData, rows }: any) => (formData.total = sum(rows('lines'), 'price'))
export const confirm = (page: any) => page.confirm('确定?')
