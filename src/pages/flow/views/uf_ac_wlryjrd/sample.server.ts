import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    title: '设备厂家进厂检修',
    lfrs: 2,
    wlrywxm: '苏州恒泰机电设备有限公司 王建国、李明',
    sqsy: '检修二车间砂磨机。',
    idcardname: '王建国',
    zrhm: 'LB-027',
  },
  choices: {
    sqlx: { 'entry-work': '施工检修', 'entry-visit': '业务拜访' },
    zjlx: { 'card-work': '施工卡', 'card-visitor': '访客卡' },
  },
}
