import { assumed, beside, defineForm, field, otherThan, type PageOf, showWhen } from '@/flow'

export const usedUp = '8a8acee26d6c8afc016d6cdcd53b0436'

const bought = { materialname: field.text('物料名称'), amount: field.money('采购金额') }
const purchase = defineForm('uf_materialbuy', {
  sfxhwc: field.select('是否消耗完成', beside(usedUp)),
  sfyjjr: field.select('是否有交接人'),
  jjperson: field.person('交接人'),
}).outline(bought)
type Page = PageOf<typeof purchase>

const showHandOver = showWhen('sfxhwc', otherThan(usedUp), ['jjperson', 'sfyjjr'])

/** What is not used up needs somebody, newly chosen, to take it over. */
function watchSfxhwc({ formData, opening, clear, require }: Page) {
  if (opening) return
  require('jjperson', formData.sfxhwc !== usedUp)
  if (formData.sfxhwc !== usedUp) clear('jjperson')
}

function needHandOver({ formData, require, refuse }: Page) {
  if (formData.sfxhwc === usedUp || formData.jjperson) return
  require('jjperson')
  refuse('消耗完成方可提交，若需离职交接，请选择交接人!')
}

/** Whoever closes the request decides by what is left of the materials, not by what they cost. */
const closing = { fields: assumed(bought) }

/** Materials bought for marketing: the request ends when they are used up, or somebody takes them over. */
export default purchase.workflow('8a8ad0944890d2d7014892484c200aed', '物料采购申请', {
  '*': { watchers: { sfxhwc: showHandOver } },
  '8a8acee26d6c8afc016d6ceb38ed068b': {
    ...closing,
    edit: ['sfxhwc', 'jjperson'],
    watchers: { sfxhwc: watchSfxhwc },
    submitBefore: needHandOver,
  },
  '8a8acee26d6e0c13016d70992afb092b': {
    ...closing,
    edit: ['sfxhwc'],
    submitBefore: ({ formData, refuseIf }) => refuseIf(formData.sfxhwc !== usedUp, '是否消耗完成为否，无法提交'),
  },
  '8a8acee26d6e0c13016d709bdd170966': {},
  '8a8acee27c730d35017c77b7cfc66dee': {},
  '8a8acee27c9672c9017c9699f8020baa': {},
  '8a8ad0944890d2d70148924e2e5a0b55': {},
  '8a8ad09448964a7c01489c87ade20991': {},
  '8a8ad09448964a7c01489c88fecc09a5': {},
  '8a8ad0f8650caa0c01651276645a49b4': {},
  '8a8ad0f8650caa0c01651276fd465941': {},
})
