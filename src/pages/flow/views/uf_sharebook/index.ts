import { defineForm, field, showWhen } from '@/flow'

const sharing = '8a8ad0944db3d3e3014dbc74640c05a4'

/** An employee shares what he has read, or recommends a book for the online library. */
export default defineForm('uf_sharebook', {
  bdbt: field.text('表单标题'),
  shareman: field.person('分享人'),
  dept1st: field.department('一级部门'),
  dept: field.department('二级部门'),
  applydate: field.date('申请日期'),
  title: field.text('标题'),
  keyword: field.text('关键词'),
  bkname: field.text('书名'),
  writer: field.text('作者'),
  publisharea: field.text('出版社'),
  publishnx: field.text('出版年限'),
  category: field.select('类别', '8a8ad0944db3d3e3014dbc73fbcc05a2'),
  bookstyle: field.select('图书分类', '8a8ad0204db3cf9a014de673de0d2b69'),
  sharenote: field.redNote('分享内容备注', '如需要编辑分享内容，请至pc端编辑!'),
  content: field.richText('分享内容'),
  sharereason: field.longText('推荐理由'),
}).workflow('8a8ad0944db3d3e3014dbcb3ff7e0c5f', '读书分享/线上书库流程', {
  '8a8ad0944db3d3e3014dbcb049b90c2b': {
    edit: ['bdbt', 'sharereason'],
    doAfterGetData: showWhen('category', sharing, ['sharenote', 'content'], 'sharereason'),
  },
  '8a8ad0944db3d3e3014dbcb127290c38': { hide: ['bdbt', 'sharenote', 'sharereason'] },
  '8a8ad0944db3d3e3014dbcb1e0190c52': { hide: ['sharenote'], doAfterGetData: showWhen('category', sharing, 'content', 'sharereason') },
})
