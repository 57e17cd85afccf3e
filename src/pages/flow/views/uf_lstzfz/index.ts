import { defineForm, field } from '@/flow'

/** Handles an employee's accounts while he is suspended, and when he is back. */
export default defineForm('uf_lstzfz', {
  sqr: field.person('申请人'),
  sqbm: field.department('申请部门'),
  zhsyrid: field.person('账号所有人ID'),
  zhsyr: field.text('账号所有人'),
  stafflevel: field.select('员工级别', '8a8ad0944a9e9c72014adc1e37680827'),
  ejbm: field.department('二级部门'),
  zhlx: field.checks('账号类型', '8a8ad02055e7c2880155ed372d0074d1'),
  zhclfs: field.select('账号处理方式', '8a8ad094419827f701419c338d51470c'),
  gzdlr: field.person('工作代理人'),
  zhbgr: field.person('账号保管人'),
  zhcxgbrq: field.date('账户重新关闭日期'),
  bzsm: field.text('备注说明'),
}).workflow('8a8ad09441fcc59e0142019dc23f1dab', '临时停职复职账户处理流程', {
  '8a8ad09441fcc59e014201a693921dc5': {},
  '8a8ad09441fcc59e014201ac89e01e0b': {},
  // The accounts are closed again.
  '8a8ad094436d1fda0143747672ed0abe': {
    submitBefore: ({ confirm }) =>
      confirm('您确认账号使用完毕，通知管理员关闭账号吗？如果账户还不能关闭，请在账户使用完后再提交', '温馨提示', '确认'),
  },
})
