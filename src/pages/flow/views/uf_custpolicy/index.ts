import { askAnew, assumed, beside, defineForm, field, over, type PageOf, plus, times } from '@/flow'
import type * as lookups from './lookups.server'

/** The kind of support whose amount is entered by hand. */
const byHand = '8a8acee27f0be041017f1a072db73610'

const policy = defineForm('uf_custpolicy', {
  ...assumed({ custname: field.customer('客户名称') }),
  custtype: field.select('客户类型'),
  bblx: field.select('政策版本'),
  qrcsjb: field.select('确认级别'),
  zclx: field.select('支持类型', beside(byHand)),
  qrhtl19: field.money('确认首年合同量'),
  qrhtl20: field.money('确认次年合同量'),
  zcbl: field.number('支持比例(%)'),
  zdzced: field.money('最大支持额度'),
})
  .outline()
  .asks<typeof lookups>()
type Page = PageOf<typeof policy>

/** The support is a share of both contract volumes; without a ratio there is none. */
const shareOf = ({ zcbl, qrhtl19, qrhtl20 }: Page['formData']) => zcbl && times(plus(qrhtl19, qrhtl20), over(zcbl, 100))

/** One kind of support has it entered by hand. */
function watchZclx({ formData, edit }: Page) {
  const isByHand = formData.zclx === byHand
  edit('zdzced', isByHand)
  if (!isByHand) formData.zdzced = shareOf(formData)
}

/** The ratios are kept by the levels of another list, whose names are the same. */
async function watchQrcsjb(page: Page) {
  const { formData, find, opening } = page
  const { qrcsjb_name, bblx, custtype, zclx } = formData
  async function search() {
    const [level] = await find.levelNamed(qrcsjb_name)
    return level ? find.supportRatio(bblx, level.id, custtype) : []
  }
  const wasByHand = zclx === byHand
  const byRatio = wasByHand ? (['zcbl'] as const) : (['zcbl', 'zdzced'] as const)
  const [ratio] = (await askAnew(page, byRatio, search(), formData)) ?? []
  if (!ratio) return
  formData.zcbl = ratio.zcbl
  // Whoever has chosen to enter it meanwhile starts from the share all the same.
  if (formData.zclx !== byHand || (!wasByHand && !formData.zdzced && !opening)) formData.zdzced = shareOf(formData)
}

/** A level without a ratio has no amount of its own, nor has the former one when it is chosen again. */
function needAmount({ formData, originalFormData, refuseIf }: Page) {
  const { qrcsjb, zclx, zdzced } = formData
  const isNeeded = qrcsjb !== originalFormData.qrcsjb || (zclx !== byHand && !!originalFormData.zdzced)
  const message = zclx === byHand ? '请填写最大支持额度' : '所选的确认级别没有支持比例，请改选确认级别或支持类型'
  refuseIf(isNeeded && !zdzced, message, 'alert')
}

/** Grants a dealer support in proportion to the volume of his contracts. */
export default policy
  .workflow('8a8ad0de67f319fb0167f405778c7515', '经销商支持政策申请')
  .workflow('8a8acee2775cc95e01775cdfe3ed0403', '经销商支持政策申请')
  .layouts({
    '8a8ad0de67f319fb0167f4547a8a4716': {
      edit: ['qrcsjb', 'zclx'],
      watchers: { qrcsjb: watchQrcsjb, zclx: watchZclx },
      submitBefore: needAmount,
    },
    '8a8acee277608d450177609e04f90400': {},
    '8a8acee277608d45017760a0b63b06c9': {},
    '8a8acee278ad918c0178af3140af2ba8': {},
    '8a8ad0de67f319fb0167f425b7c920b4': {},
    '8a8ad0de67f319fb0167f45646144759': {},
    '8a8ad0de67f319fb0167f4572ac2476e': {},
  })
