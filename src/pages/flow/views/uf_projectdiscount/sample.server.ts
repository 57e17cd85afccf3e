import type { Sample } from '@gateway/sample'

const cashDepartment = '8a8ad0de5a5de20b015a7f619f471353'

export const sample: Sample = {
  main: {
    title: '滨江花园二期外墙涂料折扣申请',
    projectname: '滨江花园二期',
    projectamount: 420000,
    reason: '竞争对手报价较低，申请项目折扣以争取中标',
  },
  tables: {
    uf_pjcount_cmp: [
      { productnm: 'project-primer', bargainrate: 85 },
      { productnm: 'project-stone', bargainrate: 78 },
    ],
    uf_pjcount_cust: [{}],
    uf_pjcount_analysis: [{ vlttotalamt: 420000, vlttotalcost: 304200, freight: 12600, bussinessrate: 260000, freightrate: 12600 }],
  },
  layouts: {
    '8a8ad0f857bd455e0157e0eafddf2455': { main: { department: cashDepartment } },
    // Too small for the analysis, and with a product for which no limit is set.
    '8a8ad020582cd89d015842ba44c85b10': {
      main: { projectamount: 90000, sfgdqx: '8a8ad0de683181f201684a02bb627b3b' },
      tables: {
        uf_pjcount_cmp: [{ productnm: 'project-floor', bargainrate: 90 }],
        uf_pjcount_analysis: [{ vlttotalamt: 90000, vlttotalcost: 58500, freight: 2700, bussinessrate: 50000, freightrate: 2700 }],
      },
    },
  },
  choices: {
    cashtype: { 'paid-before-delivery': '款到发货' },
    sfgdqx: { 'within-limit': '否', '8a8ad0de683181f201684a02bb627b3b': '是' },
    'uf_pjcount_cmp.productnm': { 'project-primer': '外墙抗碱底漆', 'project-stone': '工程真石漆', 'project-floor': '环氧地坪漆' },
  },
  others: {
    orgunit: [{ id: cashDepartment, objname: '工程渠道部' }],
    uf_bom_info: [
      { requestid: 'project-primer', xiaoleicode: 'DQ01' },
      { requestid: 'project-stone', xiaoleicode: 'ZS01' },
      { requestid: 'project-floor', xiaoleicode: 'DP01' },
    ],
    uf_uf_zkspjc: [
      { xlnum: 'DQ01', sqmlv: 85 },
      { xlnum: 'ZS01', sqmlv: 80 },
    ],
  },
}
