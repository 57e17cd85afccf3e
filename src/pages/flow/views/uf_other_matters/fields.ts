import { field } from '@/flow'
import { lists } from '../shared/ids'

const place = (label: string) => field.select(label, lists.areas)
const nextNote = (item: string) => field.longText(`${item}后续说明`, { saved: false })

export const nextNotes = {
  a11nextnote: nextNote('A11'),
  a12nextnote: nextNote('A12'),
  a13nextnote: nextNote('A13'),
  a14nextnote: nextNote('A14'),
  a15nextnote: nextNote('A15'),
  a16nextnote: nextNote('A16'),
  a17nextnote: nextNote('A17'),
  a18nextnote: nextNote('A18'),
}

/** The fields of layouts whose own tables are not known. */
export const fields = {
  bigTitle: field.text('主题', { saved: false }),
  cfblzh: field.number('拆分比率总和(%)'),
  dqshr: field.person('当前审核人'),
  dqshrname: field.text('当前审核人', { saved: false }),
  issm: field.text('标记'),
  ...nextNotes,
  province: place('省份'),
  city: place('城市'),
  country: place('区县'),
  address: place('地址'),
  tailnote: field.longText('尾注', { saved: false }),
}
