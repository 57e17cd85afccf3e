import { defineForm, field } from '@/flow'

/** Gives a new employee the four subjects of his first hundred days. */
export default defineForm('uf_usefulperson', {
  flowno: field.text('流程编号'),
  title: field.text('流程标题'),
  reqman: field.person('申请人'),
  reqdate: field.date('申请日期'),
  cardno: field.text('员工号'),
  enterdate: field.date('入职日期'),
  reqdept: field.department('部门'),
  mainstation: field.post('岗位'),
  isread: field.tick('是否已阅'),
  isreadnote: field.redNote(
    '全局备注',
    '科目一:线上学习',
    '学习内容:新人应知应会（含公司规章制度、OA流程操作等）',
    '学习要求:登录网络商学院/绚星App学习，并于公司级培训开班前完成学习 ',
    '科目二:公司级培训',
    '学习内容:文化融入等',
    '学习要求:由恒澜达学习成长中心组织培训，通过相应考试，需在转正前完成 ',
    '科目三:中心/部门级培训',
    '学习内容:部门工作业务',
    '学习要求:由各部门组织培训，通过相应考试，需在转正前完 ',
    '科目四:导师带教',
    '学习内容:具体工作业务',
    '学习要求:到岗后，提交新员工入职指定导师流程，由部门安排导师带教，需及时提交新员工评估流程方可获取科目四成绩',
  ),
  isreadnotenote: field.redNote(
    '全局备注1',
    '转正成绩=科目一成绩*10%+科目二成绩*40%+科目三成绩*30%+科目四成绩*20%',
    '阅读并确认本流程后，将触发百日成才学习反馈流程，请及时完成百日成才四科目培训，获得各科目成绩后提交学习反馈流程，系统方可抓取转正成绩。',
  ),
}).workflow('8a8acea862b26e930162b2b9ac1c0038', '新员工百日成才学习地图', {
  '8a8acee278ca79350178cae3fd732e1b': {},
  '8a8acee278ca79350178cae4fc4f2e48': { hide: ['isreadnote', 'isreadnotenote'] },
})
