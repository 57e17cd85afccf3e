import { defineForm, field, type Layout, onAnyFailure } from '@/flow'

const scheme = defineForm('uf_promotion_rebate', {
  title: field.text('标题'),
  flowno: field.text('申请编号'),
  applyman: field.person('申请人'),
  applydept2: field.department('所属部门'),
  bigorgion: field.department('大区'),
  applydept: field.department('所属区域'),
  branch: field.department('分部组织'),
  applydate: field.date('申请日期'),
  ifbeyond: field.select('是否超出制度标准', '8a8ad09444905a350144952d141f1512'),
  fzarea: field.department('负责区域'),
  described: field.richText('内容及说明'),
  attachment: field.files('附件'),
})

const review: Layout<typeof scheme.fields> = {
  hide: ['applydept2', 'bigorgion', 'branch'],
  defaults: { applydept2: ({ formData, find }) => onAnyFailure(find.departmentOf(formData.applyman), undefined) },
}

/** A sales region's promotion scheme, and whether it goes beyond the company's standard. */
export default scheme.workflow('8a8ad09441aa60a50141b4759ced7d50', '促销方案申请流程', {
  '8a8ad09441aa60a50141b46a2e1b7d0f': {},
  '8a8ad09441aa60a50141b46cc8ea7d47': review,
  '8a8ad09566416c590166564386bf01b9': { ...review, edit: ['ifbeyond'] },
})
