import { beside, defineForm, field, type PageOf } from '@/flow'
import { decorationVisit, topGrade, visitContent } from '../shared/dealerAssessments'
import type * as lookups from './lookups.server'

const unitVisit = { bfrq: field.date('拜访日期'), ptry: field.text('陪同人员'), ...visitContent }

export const assessment = defineForm('uf_customerassess', {
  custname: field.customer('客户名称'),
  createdept: field.department('创建部门'),
  pcck: field.select('联系信息'),
  uf_customerassess_sub: field.table('服务信息', {
    custid: field.record('客户'),
    servicemanager: field.person('服务经理'),
    region: field.department('省区'),
    bigregion: field.department('大区'),
    servicemanagement: field.department('服务部门'),
  }),

  fbzgpgyj: field.longText('分部主管评估意见'),
  fbzgpf1: field.number('分部主管第一项评分'),
  fbzgpf2: field.number('分部主管第二项评分'),
  fbzgpf3: field.number('分部主管第三项评分'),
  fbzgpf4: field.number('分部主管第四项评分'),
  fbzgpf5: field.number('分部主管第五项评分'),
  fbzgpfzf: field.number('分部主管总分'),
  uf_customerassess_fbzg: field.table('胶黏剂分部主管拜访表', visitContent),
  uf_customerassess_fbjl2: field.table('防水涂料分部主管拜访表', visitContent),
  uf_customerassess_fbzg3: field.table('装修漆分部主管拜访表', decorationVisit),

  sqpd: field.select('省区评级', beside(topGrade)),
  sqjlpgyj: field.longText('省区经理评估意见'),
  sqjlfj: field.files('省区经理附件'),
  sqjlpf1: field.number('省区经理第一项评分'),
  sqjlpf2: field.number('省区经理第二项评分'),
  sqjlpf3: field.number('省区经理第三项评分'),
  sqjlpf4: field.number('省区经理第四项评分'),
  sqjlpf5: field.number('省区经理第五项评分'),
  sqjlpfzf: field.number('省区经理总分'),
  uf_customerassess_sqjl: field.table('胶黏剂省区经理拜访表', visitContent),
  uf_customerassess_sqjl2: field.table('防水涂料省区经理拜访表', visitContent),
  uf_customerassess_sqjl3: field.table('装修漆省区经理拜访表', decorationVisit),

  dqpd: field.select('大区评级'),
  uf_customerassess_dqzj3: field.table('装修漆大区总监拜访表', decorationVisit),
  zspgyj: field.longText('招商经理评估意见'),

  gspd: field.select('胶黏剂事业部评级', beside(topGrade)),
  bzpd: field.select('防水涂料事业部评级', beside(topGrade)),
  sybpgyj: field.longText('事业部评估意见'),
  sybfj: field.files('事业部附件'),
  uf_customerassess_syb: field.table('胶黏剂事业部拜访表', unitVisit),
  uf_customerassess_syb2: field.table('防水涂料事业部拜访表', unitVisit),

  zxpd: field.select('中心渠道部评级', beside(topGrade)),
  zxqdbpgyj: field.longText('中心渠道部总监评估意见'),
  zxqdbfj: field.files('中心渠道部附件'),
})
  .outline()
  .asks<typeof lookups>()
export type Page = PageOf<typeof assessment>

export const supervisorScores = ['fbzgpf1', 'fbzgpf2', 'fbzgpf3', 'fbzgpf4', 'fbzgpf5'] as const
export const provincialScores = ['sqjlpf1', 'sqjlpf2', 'sqjlpf3', 'sqjlpf4', 'sqjlpf5'] as const

/** What belongs to one product line only. */
const adhesive = ['uf_customerassess_fbzg', 'uf_customerassess_sqjl', 'gspd', 'uf_customerassess_syb'] as const
const waterproof = ['uf_customerassess_fbjl2', 'uf_customerassess_sqjl2', 'bzpd', 'uf_customerassess_syb2'] as const
const decoration = [
  ...supervisorScores,
  'fbzgpfzf',
  'uf_customerassess_fbzg3',
  'uf_customerassess_sqjl3',
  'uf_customerassess_dqzj3',
] as const
export const otherThan = {
  adhesive: [...waterproof, ...decoration],
  waterproof: [...adhesive, ...decoration],
  decoration: [...adhesive, ...waterproof],
}
