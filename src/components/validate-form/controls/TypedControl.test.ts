/*
 * Checks what a typed field writes into the record and what its box shows afterwards. Single
 * controls are mounted with a form context given by the test, and the last case goes through the
 * whole form. There the box and the record may differ for a while, and the test follows when they
 * agree again.
 */
import { type DOMWrapper, mount } from '@vue/test-utils'
import { expect, it } from 'vitest'
import { nextTick, reactive } from 'vue'
import { formContext } from '../context'
import { field } from '@/flow'
import { itemsOf } from '@/flow/definition/items'
import ValidateForm from '../ValidateForm.vue'
import TypedControl from './TypedControl.vue'

// Grouping signs, blanks, units and full-width characters are read away, but a doubtful text stays
// whole: "1,5" must not become 15.
it.each([
  ['1,200.50', '1200.50'],
  ['－３。５元', '-3.5'],
  ['¥ 1 200', '1200'],
  ...['138-0013-8000', '1.2.3', '3万', '1e5', '1,5'].map(slip => [slip, slip]),
])('takes %s as %s', async (typed, number) => {
  const record = { money: '' }
  const write = (into: object, values: object) => Object.assign(into, values)
  const control = mount(TypedControl, {
    props: { item: { key: 'money', label: '金额', type: 'number' }, record },
    global: { provide: { [formContext as symbol]: { write } } },
  })
  await control.get('input').setValue(typed)
  expect([record.money, control.get('input').element.value]).toEqual([number, number])
})

it('asks for the keyboard that suits the field: with a minus where a number may be negative, without capitals for what may be a user name', () => {
  const fields = {
    count: field.number('数量'),
    score: field.number('评分', { signed: true }),
    account: field.text('账号'),
    remark: field.longText('备注'),
  }
  // The slices below count on the order of `fields`: two numbers, then two texts.
  const items = itemsOf('uf_test', fields, { hide: [], edit: [], remove: [], label: {}, hint: {} }).slice(0, 4)
  const global = { provide: { [formContext as symbol]: {} } }
  const boxes = items.map(item => mount(TypedControl, { props: { item, record: {} }, global }).find('input, textarea'))
  // The decimal keypad of some phones has no minus key, so a signed number must not ask for it.
  expect(boxes.slice(0, 2).map(box => box.attributes('inputmode'))).toEqual(['decimal', undefined])
  expect(boxes.slice(2).map(box => box.attributes('autocapitalize'))).toEqual(['off', undefined])
})

it('leaves in the box what a keyboard puts behind a word or has not finished, and takes what it means', async () => {
  const formData = reactive({ user: '', money: '' })
  const items = [
    { key: 'user', label: '用户名', type: 'text' },
    { key: 'money', label: '金额', type: 'number' },
  ] as const
  const form = mount(ValidateForm, { props: { items: [...items], formData } })
  const [user, money] = form.findAll('input') as [DOMWrapper<HTMLInputElement>, DOMWrapper<HTMLInputElement>]
  await user.setValue('demo ')
  await money.trigger('compositionstart')
  await money.setValue('500元')
  // The record already has the trimmed values, while the boxes keep the blank and the unit:
  // rewriting a box during composition would disturb the keyboard.
  expect([{ ...formData }, user.element.value, money.element.value]).toEqual([{ user: 'demo', money: '500' }, 'demo ', '500元'])
  await money.trigger('compositionend')
  // A change from outside does replace what the box kept: "demo " gives way to "clerk".
  formData.user = 'clerk'
  await nextTick()
  expect([user.element.value, money.element.value]).toEqual(['clerk', '500'])
  // An unfinished number stays in the box while the record gets its meaning, "-.5" as "-0.5". A
  // lone point has no digit and is passed on as it is.
  for (const [typed, number] of [
    ['3.', '3'],
    ['-.5', '-0.5'],
    ['.', '.'],
  ]) {
    await money.setValue(typed)
    expect([formData.money, money.element.value]).toEqual([number, typed])
  }
})
