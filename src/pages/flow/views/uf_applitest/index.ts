import { defineForm, field } from '@/flow'
import { researchProject } from '../shared/research'

/** Reminds the engineer that the application test of a sample falls due. */
export default defineForm('uf_applitest', {
  engineer: field.person('责任工程师'),
  proname: researchProject,
  sampson: field.text('样品名称'),
  applino: field.text('申请编号'),
  prono: field.text('项目编号'),
  reqtime: field.date('到期时间'),
}).workflow('8a8ad0944c6e3427014c77a32d6a30ec', '研发应用测试提醒', {
  '8a8ad0944c6e3427014c77a179de30de': {},
  '8a8ad0944c6e3427014c77a2030330e5': {},
})
