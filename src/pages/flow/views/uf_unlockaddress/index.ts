import { defineForm, field } from '@/flow'
import { pickers } from '../shared/ids'

/** Frees an address for orders from the registered project to which it is bound. */
export default defineForm('uf_unlockaddress', {
  applicant: field.person('申请人'),
  upper: field.department('上级组织'),
  applydept: field.record('申请部门', pickers.division),
  projectname: field.record('项目名称', pickers.project),
  projectno: field.text('工程报备编号'),
  applytime: field.dateTime('申请时间'),
  dealer: field.record('经销商', '8a8ad0de67253bec01674d6d3e6a1689'),
  projectsaler: field.person('项目雇员'),
  recentchange: field.select('近期是否变更', '8a8acee270c6af450170c77066b706ff'),
  content: field.longText('问题描述'),
  appendix: field.files('附录'),
  appcenter: field.centre('所属中心'),
  counttt: field.text('申请次数'),
}).workflow('8a8acee26dc991b6016dccd6652e0a09', '报货地址解绑', {
  '*': { hide: ['counttt'] },
  '8a8acee26dc991b6016dcd3af73e0c64': {},
  '8a8acee26dce1328016dce73976a0a33': { hide: ['appcenter'] },
})
