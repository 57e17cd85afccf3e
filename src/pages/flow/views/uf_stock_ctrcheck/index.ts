import { anyOf, assumed, beside, defineForm, field, keysOf, otherThan, showBy, showWhen } from '@/flow'
import { types } from './types'

const amounts = {
  ctrmoney: field.money('合同金额'),
  pay: field.money('已付金额'),
  suppid: field.record('供应商'),
  notpay: field.money('未付金额'),
}
const project = {
  prjname: field.text('工程名称'),
  prjarea: field.text('工程地点'),
  prjkgdate: field.date('开工日期'),
  prjjgdate: field.date('竣工日期'),
  prjystk: field.text('验收条款'),
}
const carriage = {
  carryman: field.text('承运人'),
  carryplace: field.text('运输地点'),
  carrybegindate: field.date('运输开始日期'),
  carrytype: field.select('运输方式'),
  carryenddate: field.date('运输结束日期'),
  carrymoney: field.money('运费'),
}
const rent = {
  rentplace: field.text('租赁地点'),
  rentfloor: field.text('租赁楼层'),
  rentused: field.text('租赁用途'),
  rentyuemoney: field.money('月租金'),
  rentarea: field.text('租赁面积'),
  rentmoney: field.money('租金总额'),
  rentbegindate: field.date('租赁开始日期'),
  rentenddate: field.date('租赁结束日期'),
  cqz: field.text('产权证'),
}
const poster = {
  postertype: field.select('广告类型'),
  posterdealer: field.text('广告商'),
  posternature: field.select('广告性质'),
  postercontent: field.longText('广告内容'),
  posterserve: field.text('广告服务'),
}

const watchCtrtype = [
  showBy('ctrtype', {
    [types.project]: keysOf(project),
    [types.carriage]: keysOf(carriage),
    [types.rent]: keysOf(rent),
    [types.poster]: keysOf(poster),
    [anyOf(types.goods, types.framework)]: 'uf_stock_ctrcheck_sub2',
  }),
  showWhen('ctrtype', otherThan(types.framework), keysOf(amounts)),
]

/** Reviews a purchase contract; its type decides what is told of it. */
export default defineForm('uf_stock_ctrcheck', {
  ctrtype: field.select('合同类型', beside(types.goods)),
  ...amounts,
  ...project,
  ...carriage,
  ...rent,
  ...poster,
  uf_stock_ctrcheck_sub2: field.table(
    '合同明细',
    assumed({ material: field.text('物料名称'), quantity: field.number('数量'), price: field.money('单价') }),
  ),
})
  .outline()
  .workflow('8a8ad0a03ab9ea38013abb3375bc0d73', '采购合同评审', {
    any: { doAfterGetData: watchCtrtype },
    'contract-type': { task: '选择合同类型', edit: ['ctrtype'], watchers: { ctrtype: watchCtrtype } },
  })
