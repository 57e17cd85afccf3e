import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const line = { id: 'l', dutyprice: '9', busoffer: '1', shipoffer: '2', select1: '1', select1_name: '是', select4: '0', select4_name: '否' }
async function open(layout: string, ticks = {}) {
  const opened = await openLayout(form, layout, { tables: { uf_stock_ratess_sub: [{ ...line, ...ticks }] } })
  return { ...opened, offer: opened.formData.uf_stock_ratess_sub[0] }
}

it.each([
  ['8a8ad0944107fdbb01410a78afd84594', 'agreeBuyerFn', { select3: '1', select3_name: '是', select6: '0', select6_name: '否' }],
  ['8a8ad0944107fdbb01410a78afd84594', 'agreeMinisterFn', { select3: '', select6: '1' }],
  ['8a8acee2802163020180272cd9ce70ce', 'agreeMinisterFn', { selected: '', select7: '1', enterprice: '2' }],
  ['8a8ad0944107fdbb01410a79a0634621', 'agreeBuyerFn', { selected: '1', select7: '0', enterprice: '1' }],
  ['8a8ad0944107fdbb01410a79a0634621', 'agreeLeaderFn', { selected: '', select7: '', enterprice: '9' }],
])('a button adopts the choice that it names: %s %s', async (layout, button, adopted) => {
  const { page, offer } = await open(layout, { select5: '1' })
  await page.press(button)
  expect(offer).toMatchObject(adopted)
})

it.each(['8a8ad0944107fdbb01410a79a0634621', '8a8acee2802163020180272cd9ce70ce'])(
  'after a return the final node is asked about a price that is none of the offers: %s',
  async layout => {
    const { submit, said } = await openLayout(form, layout, {
      tables: { uf_stock_ratess_sub: [{ ...line, selected: '1', enterprice: '5' }] },
      endpoints: { getFlowApproveRecords: () => ({ records: [{ foperateid: 'li', logtypename: '退回' }] }) },
      confirms: false,
    })
    expect([await submit(), said]).toEqual([false, [expect.stringContaining('选定价5，确认价1')]])
  },
)

it('the head who adopts is asked nothing; who then ticks the other way has only that one', async () => {
  const { page, offer, said, edit, submit } = await open('8a8ace588648afb0018649f729715580')
  expect(await submit()).toBe(false)
  await page.press('agreeBuyerFn')
  await submit()
  expect(said).toEqual(['请至少勾选1项', '按钮选择成功！'])
  await edit({ select5: '1', select5_name: '是' }, offer)
  expect(offer).toMatchObject({ select2: '', select2_name: '否', select5: '1', select5_name: '是', enterprice: '2' })
})
