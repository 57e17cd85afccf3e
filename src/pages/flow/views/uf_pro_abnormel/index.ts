import { defineForm, field } from '@/flow'
import { requestState, workshop } from '../shared/production'

/** Reports the hours that workshops lost to anomalies. */
export default defineForm('uf_pro_abnormel', {
  flowno: field.text('流程编号'),
  appdepart: field.department('申请部门'),
  appdate: field.date('申请时间'),
  appman: field.person('申请人'),
  status: requestState,
  uf_proabn_zib: field.table('生产异常申报-子表', {
    pid: field.text('序号'),
    appdate1: field.date('异常日期'),
    farm: workshop,
    exctype: field.select('异常类型', '8a8ad09440626af601407a4128b7671e'),
    description: field.longText('具体描述'),
    joinnum: field.integer('影响人数'),
    abnhours: field.number('总工时(H)'),
  }),
}).workflow('8a8ad09440626af601407a68b8966893', '生产异常申报流程', {
  '8a8ad09440626af601407a6595e96832': {},
  '8a8ad09440626af601407a65cf59683f': {},
})
