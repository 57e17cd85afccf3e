import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    customer: '滨江置业集团有限公司',
    miaoshu: '甲方启动年度外墙涂料集采，须在月底前提交资格预审文件。',
    wczl: '营业执照、近三年审计报告、产品检测报告、同类工程业绩表',
  },
  layouts: { '8a8acee26fa9ca32016fb20fc4fd01e1': { main: { wczl: '', fj: '' } } },
  choices: { style: { central: '集采资审', single: '单项目资审' } },
}
