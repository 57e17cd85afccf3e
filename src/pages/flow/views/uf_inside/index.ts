import { defineForm, keysOf, type Layout, num, onAnyFailure, type PageOf } from '@/flow'
import { offerUnder } from '../shared/optionTrees'
import { fields, nextNotes } from './fields'

const inside = defineForm('uf_inside', fields).outline()
type Page = PageOf<typeof inside>

function checkSplit({ formData, refuseIf }: Page) {
  const total = num(formData.cfblzh)
  refuseIf(total > 100, '拆分比率总和不能超过100%!')
  refuseIf(total !== 100, '拆分比率总和小于100%!')
}

async function nameReviewer({ formData, value }: Page) {
  const name = await onAnyFailure(value.personName(formData.dqshr), '')
  if (name) formData.dqshrname = name
}

type Place = 'city' | 'country' | 'address'
/** Both fields offer the places right under the province. */
const watchProvince = (...places: [Place, Place]): Layout<typeof fields> => ({
  show: ['province', ...places],
  edit: ['province', ...places],
  watchers: { province: offerUnder('province', places) },
})

/** An internal request whose purpose is not recorded; and layouts that stand here until their own tables are known. */
export default inside
  .workflow('8a8acee26c92bb34016c97eccca262b8', '内部事项申请', {
    '*': { show: [] },
    '8a8acee26c92bb34016c944ee6e13bab': {},
    '8a8acee26c92bb34016c9451bb9e3c78': {},
    '8a8acee26c92bb34016c9453d6b63d45': {},
    '8a8acee26c92bb34016c945dead13f88': {},
    '8a8acee26c92bb34016c99a6ccc133b0': {},
  })
  .workflow('other-matters', '其他事项申请', {
    'split-ratio': { show: ['cfblzh'], edit: ['cfblzh'], submitBefore: checkSplit },
    'reviewer-name': { show: ['dqshrname'], doAfterGetData: nameReviewer, submitBefore: ({ clear }) => clear(['dqshr', 'issm']) },
    'next-notes': { show: keysOf(nextNotes) },
    'heading-and-footnote': { show: ['bigTitle', 'tailnote'] },
    'city-and-country': watchProvince('city', 'country'),
    'country-and-city': watchProvince('country', 'city'),
    'city-and-address': watchProvince('city', 'address'),
  })
