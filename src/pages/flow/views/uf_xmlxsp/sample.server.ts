import type { Sample } from '@gateway/sample'
import { yesNoLists } from '../../../../flow/definition/fields'

export const sample: Sample = {
  main: { xmmc: '自动调色系统升级', xmys: 260000, sfkbmft: yesNoLists.staff.yes, reason: '现有调色设备老化，色差投诉增多' },
  tables: {
    uf_spxmtr: [
      { trlb: '设备', trje: 200000, gsyj: '按使用台数', xmnr: '更换调色机四台' },
      { trlb: '软件', trje: 60000, gsyj: '按使用人数', xmnr: '配色软件及培训' },
    ],
  },
  refused: { 'project-costs': { main: { ywxmyssp: '', glysxmlc: '', sfkbmft: yesNoLists.staff.no } } },
  choices: {
    xmlxxs: { formal: '正式立项', '8a8acee272b57a330172bb25ea6c06ee': '预算立项' },
    ywxmyssp: { approved: '有', none: '无' },
    glysxmlc: { equipment: '年度设备更新预算审批' },
  },
}
