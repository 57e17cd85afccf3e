import { defineForm, field, onAnyFailure } from '@/flow'
import { lists, pickers } from '../shared/ids'

/** Authorises an area manager to act for the company on one project. */
export default defineForm('uf_projectaccredit', {
  flowno: field.text('授权编号', { hint: '委托书具体展示内容请至PC段查看！' }),
  companyname: field.select('公司名称', lists.companies),
  depositary: field.person('区域经理'),
  position: field.text('职务'),
  idcard: field.text('身份证'),
  project: field.record('工程报备', pickers.reportedProject),
  depositary3: field.person('区域经理2'),
  title: field.text('标题'),
  applyman: field.person('申请人'),
  state: field.select('授权书状态', '8a8ad09441f05c060141f2c1cff14516'),
  applydep: field.department('申请部门'),
  company2: field.text('公司名称2'),
  applydate: field.date('申请日期'),
}).workflow('8a8ad09441c756ee0141eedef8034006', '项目授权委托书申请', {
  '*': { hide: ['title', 'applyman', 'state', 'applydep'] },
  '8a8ad0b4663315e7016633cd96f66bf2': {
    defaults: { company2: ({ formData, value }) => onAnyFailure(value.optionName(formData.companyname), undefined) },
  },
  '8a8ad0b4663315e7016633ce02a96bff': {},
  '8a8acee27084a1e1017085d7adb41fc6': {},
  '8a8acee27084a1e1017085d7e8ad1fd9': {},
  '8a8ad09441c756ee0141eedc038a3ff6': {},
  '8a8ad09441c756ee0141eedc76493ffe': {},
  '8a8ad09d41f06b7401420e4ff0e46768': {},
})
