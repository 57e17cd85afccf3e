import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  forLookups: ['protype'],
  main: {
    projectname: '滨江花园二期外墙工程',
    area: 36000,
    paintquantity: 54000,
    protype: 'exterior-paint,stone-paint',
    reason: '甲方下月招标，先行报备',
  },
  tables: {
    uf_productinfo: [
      { productname: '弹性外墙涂料', quantity: 12000 },
      { productname: '抗碱封闭底漆', quantity: 4500 },
    ],
    uf_productinfobw: [{ productname: '岩棉保温装饰一体板', quantity: 18000 }],
    uf_projectstage: [{ stage: '样板确认' }],
    uf_repeatrecord: [{ projectname: '滨江花园二期' }],
  },
  layouts: {
    '8a8ad0a039765e1401397bcf28630e1c': { main: { reporttype: '8a8acee272c501bf0172c6b607f04391' } },
    '8a8ad0a039765e1401397bcf59e30e59': { main: { reporttype: '8a8ad0205af03e28015b0d2c6d5d0f33' } },
    '8a8ad0a03d240e14013d297876e225cf': {
      main: {
        suboffice: '8a8ad0a03a97ef48013aa0f353bb6764',
        country: 'vietnam',
        projectname: '河内滨湖公寓外墙工程',
        customername: '河内升龙建材贸易有限公司',
        projectaddress: '越南河内市西湖郡',
      },
    },
  },
  choices: {
    reporttype: {
      paintReport: '涂料项目',
      '8a8ad0205af03e28015b0d2c6d5d0f33': '一体板项目',
      '8a8acee272c501bf0172c6b607f04391': '旧改项目',
    },
    country: { china: '中国', vietnam: '越南' },
  },
  others: {
    selectitem: [
      { id: 'exterior-paint', objname: '外墙涂料' },
      { id: 'stone-paint', objname: '真石漆' },
    ],
    orgunit: [{ id: '8a8ad0a03a97ef48013aa0f353bb6764', objname: '国际业务部' }],
  },
}
