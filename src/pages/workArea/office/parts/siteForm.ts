import { projects, steps } from '@/config/siteSupervision'
import { yesNoLists } from '@/flow/fields'
import type { Item } from '@/flow/items'

const person = '402881e70bc70ed1010bc75e0361000f'
const people = '402881eb0bd30911010bd321d8600015'
const yesNo = yesNoLists.staff.type

type Settings = Partial<Item>
const item =
  (type: string, htmltype: string, fieldtype: string) =>
  (label: string, key: string, settings: Settings = {}) => ({
    label,
    key,
    type,
    htmltype,
    fieldtype,
    ...settings,
  })
const text = item('text', '1', 'String')
const choice = (list: string) => item('selector', '5', list)
const photos = item('uploadFile', '7', '')
const required = { required: true }
const fixed = { disabled: true }

/** The fields of a site supervision, in their order. */
export const siteItems = (): Item[] => [
  item('browser', '6', person)('申请人', 'reqman', fixed),
  item('browser', '6', '402881e60bfee880010bff17101a000c')('申请部门', 'reqdept', fixed),
  item('time', '1', 'Date')('申请日期', 'reqdate', fixed),
  text('栋号', 'dh', required),
  choice(projects)('项目名称', 'projectname', required),
  choice(steps)('分部分项', 'fbfx'),
  choice(steps)('工序', 'gx'),
  text('其他旁站人员', 'qtpzry', required),
  text('部位', 'bw', required),
  choice(yesNo)('是否关联其他部门', 'sfglqtbm', required),
  item('addPersonnel', '6', people)('关联部门审批人', 'glspr'),
  item('textarea', '3', '')('旁站内容', 'pznr', required),
  photos('施工照片', 'sgzp', required),
  item('addSinglePersonnel', '6', person)('产品经理', 'cpjl'),
  item('addSinglePersonnel', '6', person)('品质管理部验收人员', 'ysr', required),
  choice(yesNo)('是否完成隐敝验收', 'sfwc', { isHidden: true }),
  choice(yesNo)('是否符合施工要求', 'sffhsgyq', { isHidden: true }),
  photos('整改照片', 'zgzp'),
]
