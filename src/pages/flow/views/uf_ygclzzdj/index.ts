import { defineForm, field, showWhen } from '@/flow'

/** Registers an employee's own car for a gate pass. */
export default defineForm('uf_ygclzzdj', {
  flowno: field.text('流程编码'),
  operator: field.person('登记人'),
  post: field.post('岗位'),
  firstdept: field.department('一级部门'),
  seconddept: field.department('二级部门'),
  phone: field.text('联系电话'),
  carname: field.text('车辆品牌'),
  carno: field.text('车牌号码'),
  carcolor: field.select('车身颜色', '8a8acee27b804b71017b815ebe313d7b'),
  passno: field.text('通行证号'),
  drivelience: field.files('行驶证扫描件'),
  remark: field.longText('备注'),
}).workflow('8a8acee27b723d1c017b72637118132e', '员工车辆自助登记', {
  '8a8acee27b734a8f017b76bc0c711b9c': {},
  // The pass is given.
  '8a8acee27b734a8f017b76bc732c1ba8': {
    edit: ['post!', 'passno!'],
    // A pass is given once.
    doAfterGetData: showWhen('passno', number => !number, 'passno'),
  },
  '8a8acee27c9860f2017c9b42795c119f': {
    edit: [
      'flowno',
      'operator',
      'post',
      'firstdept',
      'seconddept',
      'phone',
      'carname',
      'carno',
      'carcolor',
      'passno',
      'drivelience',
      'remark',
    ],
  },
})
