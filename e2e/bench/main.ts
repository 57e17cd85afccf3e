/*
 * Runs in the browser and measures a made-up form of 100 fields with a total and a table of ten
 * columns. It offers measure as a global function, which the benchmark calls with a number of
 * rows. Each call opens a record whose data comes from memory, so no network time enters the
 * figures, then types into one cell and takes the form down again. Two checks throw when the form
 * did not do the work that is being timed.
 */
import { createPinia } from 'pinia'
import { createApp, h, nextTick } from 'vue'
import 'vant/lib/index.css'
import '@/styles/theme.css'
import ValidateForm from '@/components/validate-form/ValidateForm.vue'
import { defineForm, field, sum, times } from '@/flow'
import { FormPage } from '@/flow/opened/form-page'
import { quantile } from './quantile'

const kinds = [field.text, field.number, field.date, field.person, field.select]
/**
 * Makes the keys f0, f1 and so on. The form and its table use the same keys without conflict,
 * since columns are addressed as uf_line.f0.
 */
const many = <X>(count: number, make: (n: number) => X) => Object.fromEntries(Array.from({ length: count }, (_, n) => [`f${n}`, make(n)]))
const columns = {
  ...many(7, n => kinds[n % 5]!(`列${n}`)),
  price: field.number('单价'),
  count: field.number('数量'),
  amount: field.money('金额'),
}
const form = defineForm('uf_bench', {
  ...many(100, n => kinds[n % 5]!(`字段${n}`)),
  total: field.money('合计'),
  uf_line: field.table('明细', columns),
})
// The total, the table and its columns are listed for editing; the 100 plain fields are not.
form.workflow('bench', '测量', {
  bench: {
    edit: ['total', 'uf_line', ...Object.keys(columns).map(column => `uf_line.${column}`)] as never[],
    watchers: {
      'uf_line.price': (_: unknown, row: any) => (row.amount = times(row.price, row.count)),
      // One keystroke in a price sets off a chain: the row's amount changes, and then the total is
      // summed over all rows.
      uf_line: ({ formData, rows }: any) => (formData.total = sum(rows('uf_line'), 'amount')),
    } as never,
  },
})

/**
 * A frame callback runs before its frame is painted; the timeout set within it runs after that.
 */
const painted = () => new Promise(resolve => requestAnimationFrame(() => setTimeout(resolve)))

/**
 * Milliseconds from the record's arrival to the form's first paint and to its last row;
 * and for one keystroke in a cell, of script and until the frame that shows it is painted.
 */
async function measure(rows: number) {
  const line = (n: number) => ({ id: `r${n}`, ...many(7, c => `值${c}`), price: '2', count: '3', amount: '6' })
  const data = { uf_bench: [{ id: 'm', ...many(100, n => `值${n}`) }], uf_line: Array.from({ length: rows }, (_, n) => line(n)) }
  let arrived = 0
  const page = FormPage.open(form, 'bench', 'r', 'n', {
    async request(endpoint) {
      if (endpoint !== 'getBusinessInfo') return { code: 200, data: {} }
      // Lets the placeholder reach the screen first, so that its painting isn't counted as the
      // form's.
      await painted()
      arrived = performance.now()
      return { code: 200, data }
    },
    toast() {},
    alert() {},
    confirm: async () => true,
    report: fault => console.error(fault),
    userInfo: { id: '', objname: '', objno: '', seclevel: 0, orgid: '', orgidDesc: '' },
  })!
  const app = createApp(() =>
    page.originalFormData.id ? h(ValidateForm, { items: page.sheet.items, formData: page.sheet.formData, page }) : h('p', '…'),
  ).use(createPinia())
  app.mount('#app')
  await page.load()
  await nextTick()
  await painted()
  const show = performance.now() - arrived
  // A first paint that covers only part of the screen would make the figure look better than it
  // is.
  if (document.querySelector('.form')!.clientHeight < innerHeight) throw new Error('the first paint does not fill the screen')
  // Rows may still be missing after the first paint, so frames are awaited until all of them stand
  // in the document.
  while (document.querySelectorAll('.sub-row').length < rows) await painted()
  await painted()
  const whole = performance.now() - arrived

  const cell = document.querySelector<HTMLInputElement>('.sub-row [aria-label="单价"]')!
  cell.focus()
  const strokes: number[] = []
  const frames: number[] = []
  for (let n = 0; n < 30; n++) {
    await painted()
    const start = performance.now()
    cell.value = String(10 + n)
    // Setting a value by script fires no event, so the input event is sent by hand.
    cell.dispatchEvent(new Event('input'))
    // The form's own follow-up work has to end first; then Vue brings the result into the
    // document.
    await page.scheduler.settled()
    await nextTick()
    strokes.push(performance.now() - start)
    await painted()
    frames.push(performance.now() - start)
  }
  // The last stroke enters 39 at a count of 3, and the other rows keep 6 each. With 20 rows that
  // is 117 + 114 = 231.
  if (page.sheet.formData.total !== String(39 * 3 + 6 * (rows - 1))) throw new Error('the total does not follow')
  // The next run looks for its elements in the whole document and must not find this form.
  app.unmount()
  return { show, whole, keystroke: quantile(strokes), frame: quantile(frames) }
}
Object.assign(globalThis, { measure })
