import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const bySupplier = '8a8acee2804f9d54018050a0cf7679b9'
const byBoth = '8a8acee26dce1328016dd7749b4c79fc'
const yes = '8a8acee26d7bc114016d7fac00cd083a'
const buyer = ['buyer', 'buyerphone']
const all = ['suppname', 'suppphone', ...buyer]
const registeredSupplier = (name: string) => (name === 'refused' ? Promise.reject(new Error(name)) : name === 'registered' ? name : '')

const discreet = form.layoutids.filter(layout => layout !== bySupplier)
it.each<[string, string, string, string[]]>([
  ...discreet.flatMap<[string, string, string, string[]]>(layout => [
    [layout, yes, 'other', []],
    [layout, '', 'registered', buyer],
  ]),
  [byBoth, '', 'other', all],
  [byBoth, yes, 'refused', []],
  [bySupplier, yes, 'other', all],
  [bySupplier, '', 'registered', buyer],
  [bySupplier, '', 'refused', all],
])('hides contacts at %s, answer "%s", supplier %s', async (layout, sfytbbw, suppname, contacts) => {
  const { shown, submit } = await openLayout(form, layout, {
    main: { sfytbbw, suppname, material: '乳液' },
    lookups: { registeredSupplier },
  })
  expect([shown().filter(key => all.includes(key)), await submit()]).toEqual([contacts, true])
})
