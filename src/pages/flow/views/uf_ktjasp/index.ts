import { defineForm, field } from '@/flow'

/** Closes an improvement topic. */
export default defineForm('uf_ktjasp', {})
  .outline({ projectname: field.text('课题名称'), jadesc: field.longText('结案说明') })
  .workflow('8a8acee2711abd9f0171291ff1046399', '课题结案审批', {
    '8a8acee2711abd9f0171291c8fcd6326': {},
    '8a8acee2711abd9f0171291e821d6374': {},
    '8a8acee27138b72f01713e72d42f1d65': {},
    '8a8acee27258b07f017258e24f2d1a33': {},
    '8a8acee2725a710f01725dddee561ec3': {},
    '8a8acee2798f1d0901799c74accb549e': {},
  })
