import { defineForm, field } from '@/flow'
import { lists } from '../shared/ids'
import { leavesAfterLastDay } from '../shared/staffing'

const dates = ['lastdate', 'ckleavedate'] as const
const reading = { hide: dates }

/** An intern leaves the company. */
export default defineForm('uf_sxslz_zb', {
  bt: field.text('标题'),
  lzr: field.person('离职人'),
  bh: field.text('编号'),
  gh: field.text('工号'),
  ssgs: field.select('所属公司', lists.companies),
  cbzx: field.text('成本中心'),
  cbzxms: field.text('成本中心描述'),
  bm: field.department('部门'),
  sqrq: field.date('申请日期'),
  fb: field.department('分部'),
  sq: field.department('省区'),
  zw: field.post('职位'),
  xb: field.select('性别', '402881e90cba854b010cba9c4f56000b'),
  lxdh: field.text('联系电话'),
  rgssj: field.date('入公司时间'),
  gzdd: field.select('工作地点', '8a8ad0de6aaa361f016ad41ecf1108aa'),
  nlzsj: field.date('拟离职时间'),
  lzyy: field.longText('具体离职原因'),
  lastdate: field.date('最后工作日期'),
  ckleavedate: field.date('离职日期'),
}).workflow('8a8ace5884f743450185043a49971f2a', '实习生离职流程', {
  '8a8ace5884f743450185041e5f7c1dfc': reading,
  '8a8ace5884f743450185043486261ede': reading,
  '8a8ace5884f74345018504362a751ef1': { edit: dates, submitBefore: leavesAfterLastDay() },
  '8a8ace5884f7434501850437a40e1f04': reading,
  '8a8ace588562a55101857b67e6444ad5': reading,
})
