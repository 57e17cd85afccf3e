import { defineForm, field } from '@/flow'

const head = ['flowno', 'title', 'reqman', 'reqdate'] as const
const postFirst = [...head, 'position', 'centerorg', 'reqdept'] as const
const withMentor = { show: [...postFirst, 'etype', 'totur'] } as const
const withSpecialist = { hide: ['secdept'] } as const

/** Gives a new employee a mentor. */
export default defineForm('uf_tutor', {
  flowno: field.text('流程编号'),
  title: field.text('标题'),
  reqman: field.person('审请人'),
  reqdate: field.date('申请日期'),
  reqdept: field.department('申请部门'),
  centerorg: field.centre('所属中心'),
  position: field.post('岗位'),
  secdept: field.department('二级部门'),
  etype: field.select('类型', '8a8ad0945118132b0151278125c27c75'),
  totur: field.person('导师'),
  hr: field.record('绩效专员', '8a8ad0945131b85d015137408cc20533'),
}).workflow('8a8ad0945118132b0151278503147c7a', '新员工入职指定导师流程', {
  '8a8ad0945118132b015127b51a4b7d57': { hide: ['secdept', 'totur', 'hr'] },
  '8a8ad0945118132b0151279b71447cad': {
    show: [...postFirst, 'secdept', 'etype', 'totur'],
    edit: ['totur!'],
    hint: { totur: '备注:请为新员工指定导师' },
  },
  '8a8ad0945118132b0151279e31cb7cd5': { ...withMentor, edit: ['totur!'] },
  '8a8ad0945118132b0151279d02b17cc1': withMentor,
  '8a8ad0945118132b0151279dcebc7ccb': withMentor,
  '8a8ad0945118132b015127a278c37cf5': { hide: ['secdept', 'hr'] },
  '8a8ad0945118132b015127a2f3cf7d00': withSpecialist,
  '8a8ad0945118132b015127a7131c7d1f': withSpecialist,
  '8a8acee278356ff5017835bbca4c0e3c': withMentor,
  '8a8acee278356ff5017835cde9b71344': withMentor,
  '8a8acee278356ff5017835cf7cd11385': withMentor,
  '8a8acee278356ff5017835d6405414aa': withMentor,
})
