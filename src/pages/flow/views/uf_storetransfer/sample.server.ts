import type { Sample } from '@gateway/sample'

const toSuzhou = { newcust: 'wuyue', newcustid: 'C320533' }

export const sample: Sample = {
  main: { oldcust: 'jinling', newcust: 'wuyue', memo: '区域调整，两家门店的物料已现场清点。' },
  tables: {
    uf_storetransfersub: [
      { ...toSuzhou, storelink: 'jiangning', storecode: '320087' },
      { ...toSuzhou, storelink: 'wuzhong', storecode: '320091C' },
    ],
  },
  choices: {
    oldmanager: { 'former-manager': '陆建平' },
    oldcust: { jinling: '南京金陵建材有限公司', wuyue: '苏州吴越涂料有限公司' },
    'uf_storetransfersub.storelink': { jiangning: '南京江宁专卖店建店申请', wuzhong: '苏州吴中旗舰店建店申请' },
    'uf_storetransfersub.storestatus': { accepted: '已验收', building: '建设中' },
  },
}
