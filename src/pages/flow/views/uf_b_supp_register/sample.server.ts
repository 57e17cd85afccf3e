import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    suppname: '苏州恒泰机电设备有限公司',
    goods: '机械密封件、滤袋',
    reason: '车间备件需增加一家本地供应商。',
    registermoney: '500万元',
    companyfw: '机电设备及配件的销售与维修',
    companyzx: '良好，无失信记录',
    rkcjcycle: '每季度',
  },
  choices: { applydep: { '8a8ad04579ac14980179c0f36e5723cb': '园区管理部' } },
}
