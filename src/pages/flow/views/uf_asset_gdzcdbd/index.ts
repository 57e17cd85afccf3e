import { defineForm, field } from '@/flow'

/** Hands an asset over to another person and department. */
export default defineForm('uf_asset_gdzcdbd', {
  title: field.text('标题'),
  reqman: field.person('申请人'),
  reqdepartment: field.department('申请部门'),
  reqtime: field.date('申请时间'),
  yijiaoren: field.record('移交人', '8a8acee270f66d7e0170f6fd56751d4a'),
  jieshouren: field.person('接收人'),
  yijiaobumen: field.department('移交部门'),
  jieshoubumen: field.department('接收部门'),
  assetname2: field.record('选择资产', '8a8ad0de6941b3b30169770bce625e12'),
  assetnoname: field.text('资产名称'),
  zcshyre: field.people('资产使用人'),
  syrxm: field.text('资产使用人姓名'),
  sfqrdb: field.select('是否确认调拨', '40288098276fc21201277048481a020f'),
  yjhcfdd: field.text('移交后存放地点'),
  cbzx: field.record('成本中心', '8a8adb383c42f06a013c43094adc0002'),
  cbzxname: field.text('成本中心描述'),
  shuoming: field.longText('备注'),
}).workflow('8a8ad09d3b89d504013b93e3d5e53bf2', '资产调拨流程', {
  '8a8ad09d3b89d504013b96e2e31e52cd': { hide: ['zcshyre'] },
})
