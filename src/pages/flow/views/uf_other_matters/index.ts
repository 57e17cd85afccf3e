import { cascade, defineForm, keysOf, type Layout, num, onAnyFailure, type PageOf } from '@/flow'
import { fields, nextNotes } from './fields'

const matters = defineForm('uf_other_matters', fields).outline()
type Page = PageOf<typeof matters>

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
  watchers: { province: cascade('province', places) },
})

/** Small layouts of which we know the rules alone; each moves to its own form once that is known. */
export default matters.provisional().workflow('other-matters', '其他事项申请', {
  'split-ratio': { task: '填写并核对拆分比率总和', show: ['cfblzh'], edit: ['cfblzh'], submitBefore: checkSplit },
  'reviewer-name': {
    task: '显示当前审核人的姓名',
    show: ['dqshrname'],
    doAfterGetData: nameReviewer,
    submitBefore: ({ clear }) => clear(['dqshr', 'issm']),
  },
  'next-notes': { task: '查看下一步说明', show: keysOf(nextNotes) },
  'heading-and-footnote': { task: '查看标题和尾注', show: ['bigTitle', 'tailnote'] },
  'city-and-country': { ...watchProvince('city', 'country'), task: '选择省份、城市，再选区县' },
  'country-and-city': { ...watchProvince('country', 'city'), task: '选择省份、区县，再选城市' },
  'city-and-address': { ...watchProvince('city', 'address'), task: '选择省份、城市，再选地址' },
})
