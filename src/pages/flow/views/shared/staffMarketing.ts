import { field } from '@/flow'

/** All-staff marketing has a yes and a no of its own. */
export const yes = '8a8ad094528c6a5e015307ae0d081b73'
export const no = '8a8ad094528c6a5e015307ae0d081b74'
export const decision = (label: string) => field.select(label, { [yes]: '是', [no]: '否' })

/** The customer and the project of a lead that was taken on. */
export const lead = {
  customercode: field.customer('客户'),
  customername: field.text('客户名称'),
  address: field.text('客户地址'),
  man: field.text('客户联系人'),
  phone: field.text('客户电话'),
  projectname: field.record('项目名称'),
  condeno: field.text('项目编号'),
  xmchl: field.money('项目出货金额'),
  projectnum: field.text('项目体量'),
  competitors: field.text('竞争对手'),
  advantage: field.longText('我方优势'),
  province: field.select('项目省份'),
}
