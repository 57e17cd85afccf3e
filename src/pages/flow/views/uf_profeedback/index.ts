import { defineForm, field } from '@/flow'
import { researchProject } from '../shared/research'

/** Tells how the product of a development project does in use, and what to improve. */
export default defineForm('uf_profeedback', {
  reqman: field.person('申请人'),
  reqdate: field.date('申请日期'),
  projectname: researchProject,
  projectno: field.text('项目编号'),
  klhbh: field.text('颗粒化编号'),
  zrengineer: field.person('责任工程师'),
  projectteam: field.people('项目组成员'),
  proname: field.text('产品名称'),
  model: field.text('型号'),
  promanager: field.people('产品经理'),
  engineer: field.people('工程师'),
  prousage: field.richText('产品使用情况'),
  sugforlater: field.richText('后期改进建议'),
}).workflow('8a8ad09562dd555f0162e1cd38a732ac', '产品反馈流程', {
  // The feedback is written.
  '8a8ad09562dd555f0162e1a74d0f259e': { edit: ['prousage!', 'sugforlater!'] },
  '8a8ad09562dd555f0162e1ace616290f': {},
  '8a8ad09562dd555f0162e200b8775cf6': {},
})
