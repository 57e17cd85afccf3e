import { projects, steps } from '@/config/siteSupervision'
import { type Field, field } from '@/flow'
import type { Item } from '@/flow/items'

const item = (key: string, field: Field, settings: Partial<Item> = {}): Item => ({ key, ...field, ...settings })
const required = { required: true }
const fixed = { disabled: true }

/** The fields of a site supervision, in their order. */
export const siteItems = (): Item[] => [
  item('reqman', field.person('申请人'), fixed),
  item('reqdept', field.department('申请部门'), fixed),
  item('reqdate', field.date('申请日期'), fixed),
  item('dh', field.text('栋号'), required),
  item('projectname', field.select('项目名称', projects), required),
  item('fbfx', field.select('分部分项', steps)),
  item('gx', field.select('工序', steps)),
  item('qtpzry', field.text('其他旁站人员'), required),
  item('bw', field.text('部位'), required),
  item('sfglqtbm', field.yesNo('是否关联其他部门', 'staff'), required),
  item('glspr', field.people('关联部门审批人')),
  item('pznr', field.richText('旁站内容'), required),
  item('sgzp', field.files('施工照片'), required),
  item('cpjl', field.person('产品经理')),
  item('ysr', field.person('品质管理部验收人员'), required),
  item('sfwc', field.yesNo('是否完成隐敝验收', 'staff'), { isHidden: true }),
  item('sffhsgyq', field.yesNo('是否符合施工要求', 'staff'), { isHidden: true }),
  item('zgzp', field.files('整改照片')),
]
