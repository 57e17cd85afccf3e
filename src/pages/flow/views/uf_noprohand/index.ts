import { defineForm, field, type PageOf } from '@/flow'

const handling = defineForm('uf_noprohand', {
  byamount: field.number('报验数量'),
  yshgamount: field.number('验收合格数量'),
  thamount: field.number('退货数量'),
  bfkc: field.number('报废数量'),
  fhkc: field.number('返回库存数量'),
}).outline()

const shares = ['yshgamount', 'thamount', 'bfkc', 'fhkc'] as const

/** Only whole pieces count. What is no number never balances, nor does a share that takes back what another has too much. */
function checkBalance({ formData, refuseIf }: PageOf<typeof handling>) {
  const counts = shares.map(key => parseInt(formData[key] || '0', 10))
  const handled = counts.reduce((total, count) => total + count, 0)
  refuseIf(handled !== parseInt(formData.byamount, 10) || counts.some(count => count < 0), '数量总和与报验数量不一致，请重新填写')
}

/** Decides what becomes of goods that failed their inspection. */
export default handling.workflow('8a8ad0944da2cfbb014dad0c961816b4', '不合格品处理', {
  '8a8ad0944db3d3e3014de6a2cf183e3e': { edit: ['byamount', ...shares], submitBefore: checkBalance },
  '8a8acee27206d96e01720b8964652d06': {},
  '8a8ad0944db3d3e3014de5e095df3b39': {},
  '8a8ad0944db3d3e3014de5e4d3743c88': {},
  '8a8ad0944db3d3e3014de6a076893d67': {},
  '8a8ad0944db3d3e3014de6a137563d92': {},
  '8a8ad0944db3d3e3014de6a1a30f3dbd': {},
  '8a8ad0944db3d3e3014de6a217ef3de8': {},
  '8a8ad0944db3d3e3014de6a27f053e13': {},
})
