import { defineForm, field, onAnyFailure } from '@/flow'

/** Hands a lead from the service centre to those who will take up the business. */
export default defineForm('uf_kfyl', {
  flowno: field.text('单号'),
  dept: field.text('业务承接部门'),
  rlid: field.text('容联单号'),
  cjapplier: field.person('业务承接部门派单人'),
  custname: field.text('客户称呼'),
  phone: field.text('联系电话'),
  province: field.text('省份'),
  city: field.text('城市'),
  detiel: field.longText('业务简介'),
  applier: field.person('申请人'),
  appdate: field.dateTime('申请时间'),
  updatetime: field.dateTime('更新时间'),
  isclosed: field.select('是否关单', '8a8acee2781fe475017820317e547062'),
  cywjr: field.person('业务承接人'),
  region: field.department('业务承接人所属区域'),
  regionman: field.person('业务承接人所属省区经理'),
}).workflow('8a8acee27495c4d101749a178ea70467', '客服中心引流业务承接流程', {
  '8a8acee274ddccbb0174dddc83c80348': {
    edit: ['dept', 'cywjr!', 'regionman!'],
    defaults: {
      updatetime: 'currentDateTime',
      // The dispatcher's unit, whoever is chosen to take the business.
      region: ({ find, formData }) => onAnyFailure(find.unitOf(formData.cjapplier), undefined),
    },
  },
})
