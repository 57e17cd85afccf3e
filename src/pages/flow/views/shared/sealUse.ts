import { field } from '@/flow'

/** The browse type of the company's seals. */
export const sealTypes = '8a8ad0f86a90dc58016a956aa647742c'

/** Who asks for a seal. */
export const sealApplicant = {
  signettitle: field.text('标题'),
  reqdate: field.date('申请日期'),
  reqman: field.person('申请人'),
  reqdept: field.department('申请部门'),
}

/** How often it is stamped, and for what kind of matter. */
export const sealUse = {
  signumber: field.integer('用印次数'),
  flowno: field.text('用印单号'),
  yyfs: field.integer('用印份数'),
  sigcategory: field.select('用印类别', '8a8ad0205054ec7701505ac0d8135c4f'),
}

/** What a decision needs, under the names that the known seal tables have for it. */
export const sealEssentials = {
  signettitle: sealApplicant.signettitle,
  newsignettype: field.record('印章类别', sealTypes),
  yyfs: sealUse.yyfs,
  sigdocument: field.richText('用印文件内容摘要'),
}
