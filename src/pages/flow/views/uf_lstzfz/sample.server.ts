import { inDays, type Sample } from '@gateway/sample'
import { personId } from '@gateway/tables/company'
import { nameOf } from '@gateway/tables/companyPeople'

export const sample: Sample = {
  main: {
    zhsyrid: personId(24),
    zhsyr: nameOf(24).objname,
    zhlx: 'account-office,account-mail',
    zhcxgbrq: inDays(14),
    bzsm: '休假期间由代理人处理经销商订单',
  },
  choices: {
    stafflevel: { 'level-staff': '普通员工', 'level-manager': '经理级' },
    zhlx: { 'account-office': 'OA', 'account-mail': '邮箱', 'account-erp': 'SAP' },
    zhclfs: { 'account-reopened': '临时开通', 'account-closed': '停用' },
  },
}
