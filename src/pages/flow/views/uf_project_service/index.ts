import { defineForm, field } from '@/flow'

/** Asks for service on a project's site. */
export default defineForm('uf_project_service', {
  applyno: field.text('单号'),
  applier: field.person('申请人'),
  projectname: field.record('项目名称'),
  secondarysteel: field.text('辅助钢材'),
})
  .outline()
  .workflow('8a8ad0de65a6e4be0165a8075ccd48b9', '项目服务申请', {
    '8a8ad0de65a6e4be0165a808784948d5': {},
    '8a8ad0de65a6e4be0165a82533d25b25': {},
    '8a8ad0de65a6e4be0165a828ac985b52': {},
    '8a8ad0de65a6e4be0165a8292aad5b67': {},
    '8a8ad0de65a6e4be0165a82da7495c42': {},
    '8a8ad0de65a6e4be0165a82faf445cbb': {},
  })
