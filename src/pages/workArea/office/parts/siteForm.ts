import { projects, steps } from '@/config/siteSupervision'
import { date, department, type Field, files, longText, people, person, select, text, yesNo } from '@/flow/fields'
import type { Item } from '@/flow/items'

const item = (key: string, field: Field, settings: Partial<Item> = {}): Item => ({ key, ...field, ...settings })
const required = { required: true }
const fixed = { disabled: true }

/** The fields of a site supervision, in their order. */
export const siteItems = (): Item[] => [
  item('reqman', person('申请人'), fixed),
  item('reqdept', department('申请部门'), fixed),
  item('reqdate', date('申请日期'), fixed),
  item('dh', text('栋号'), required),
  item('projectname', select('项目名称', projects), required),
  item('fbfx', select('分部分项', steps)),
  item('gx', select('工序', steps)),
  item('qtpzry', text('其他旁站人员'), required),
  item('bw', text('部位'), required),
  item('sfglqtbm', yesNo('是否关联其他部门', 'staff'), required),
  item('glspr', people('关联部门审批人')),
  item('pznr', longText('旁站内容'), required),
  item('sgzp', files('施工照片'), required),
  item('cpjl', person('产品经理')),
  item('ysr', person('品质管理部验收人员'), required),
  item('sfwc', yesNo('是否完成隐敝验收', 'staff'), { isHidden: true }),
  item('sffhsgyq', yesNo('是否符合施工要求', 'staff'), { isHidden: true }),
  item('zgzp', files('整改照片')),
]
