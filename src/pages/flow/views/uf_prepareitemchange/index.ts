import { defineForm, field } from '@/flow'

/** Changes the plans of a building project. */
export default defineForm('uf_prepareitemchange', {
  input001: field.date('日期'),
  applydept: field.department('申请部门'),
  flowno: field.text('流程单号'),
  applicant: field.person('申请人'),
  item: field.select('项目', '8a8acee27dfb04ba017dff0501f453d5'),
  projectmanager: field.person('变更项目经理'),
  enclosure: field.files('附件'),
  flowrelation: field.request('流程关联'),
  changemsg: field.richText('变更内容'),
  drawing: field.files('图纸'),
}).workflow('8a8acee27dffa5d3017dffb3cb82041b', '筹建项目变更审批流程', {
  '8a8acee27dffa5d3017dffdb6f580b8e': { hide: ['drawing'] },
  '8a8acee27dffa5d3017dffdca96a0bc6': { hide: ['drawing'] },
  '8a8acee27dffa5d3017dfffacc5812fa': {},
  '8a8acee27e06b8db017e0a654b483ed1': {},
  '8a8acee27e06b8db017e0a6e8b95405f': { edit: ['drawing!'] },
})
