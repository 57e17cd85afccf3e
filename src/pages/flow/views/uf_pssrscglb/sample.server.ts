import { inDays, type Sample } from '@gateway/sample'
import { unitId } from '@gateway/tables/company'

const [factory, workshop, equipment, quality] = [unitId(20), unitId(21), unitId(23), unitId(24)]
/** The unit of `demo`. */
const own = unitId(44)
const reviewed = (scdept: string, conclusion: string) => ({ scdept, scdate: inDays(-1), conclusion })
const problem = (scdept: string, wtgs: string, describe: string, suggest: string) => ({
  scdept,
  wtgs,
  describe,
  suggest,
  term: inDays(5),
  wcdate: '',
  confirm: '待确认',
})

export const sample: Sample = {
  main: { title: '水性漆二号线开车前安全审查', reason: '二号线改造完工，投料试车前审查' },
  tables: {
    uf_pssrwtqdhz: [
      problem(workshop, '急停按钮失效', '分散机的急停按钮按下后不停机。', '更换按钮并逐台测试。'),
      problem(own, '验收单据不全', '防爆电机缺少验收单。', '试车前补齐。'),
    ],
    uf_pssrsycj: [reviewed(workshop, '操作规程已更新，人员已培训。')],
    uf_psssrxmfzbm: [reviewed(factory, '施工与设计一致，具备开车条件。')],
    uf_pssrsbgl: [reviewed(equipment, '单机试运转正常。')],
    uf_pssrhab: [reviewed(factory, '废气收集和消防设施已投用。')],
    uf_pssrsyxbm: [reviewed(quality, '取样点设置合理。')],
    uf_pssrqtbm: [reviewed(quality, '检验规程已备齐。'), reviewed(own, '资产已验收入账。')],
  },
  layouts: {
    '8a8ad0de6628dc2c0166713c9c7d31c8': {
      tables: { uf_pssrqtbm: [reviewed(quality, '检验规程已备齐。'), { scdept: own, scdate: '', conclusion: '', files: '' }] },
    },
  },
}
