import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    buydeptname: '原料采购组织',
    buydept: '原料采购组织',
    accgroup: '原料供应商',
    buygroup: '乳液采购组',
    frostreason: '连续两批来料检验不合格。',
    thawexplain: '整改已完成，复检三批全部合格。',
  },
  tables: {
    uf_supp_thawd: [
      { suppno: 'resin', suppname: '南通华建树脂有限公司', remark: '固含量偏低' },
      { suppno: 'pigment', suppname: '佛山彩丰颜料有限公司', remark: '色差超标' },
    ],
  },
  choices: { 'uf_supp_thawd.suppno': { resin: '100509', pigment: '100641' } },
  words: {
    申请类型: ['冻结'],
    供应类型: ['原料'],
    冻结解冻范围: ['本采购组织'],
    采购组织编码: ['1000'],
    技术中心会签: ['需要'],
    相关部门会签: ['质量管理部'],
    需审核状态: ['待审核'],
  },
}
