import { defineForm, field, onAnyFailure } from '@/flow'

/** Asks to publish a promotional article. */
export default defineForm('uf_rwfb', {
  biaoti: field.text('标题'),
  reqdate: field.date('申请时间'),
  reqman: field.person('申请人'),
  reqcenter: field.department('所属中心'),
  reqdept: field.department('所属部门'),
  secdept: field.department('二级部门'),
  wenantype: field.select('文案类型', '8a8acee2725f1d62017263611fd60817'),
  isboss: field.yesNo('是否陶董审批', 'staff'),
  hqman: field.people('会签人'),
  neirong: field.richText('软文内容'),
  fujian: field.files('附件'),
  seclevel: field.integer('申请人安全级别'),
  higherlevel: field.integer('当前审核人上级安全级别'),
  curauditor: field.person('当前审核人'),
}).workflow('8a8ad0455dd4cb45015ddfa5aa6f48c4', '软文发布申请', {
  '8a8ad0455dd4cb45015ddf8ae0e10aae': { hide: ['seclevel', 'higherlevel', 'curauditor'] },
  '8a8ad0455dd4cb45015ddf8b33150b0c': {
    defaults: {
      seclevel: async ({ formData, find }) => {
        const people = await onAnyFailure(find.person(formData.reqman), undefined)
        return people && (people[0]?.seclevel ?? '')
      },
      higherlevel: ({ formData, value }) => onAnyFailure(value.higherLevelM2(formData.curauditor), undefined),
      curauditor: 'currentUser',
    },
  },
})
