import { defineForm, field } from '@/flow'
import { documentField } from '../shared/documents'

/** Asks for a document to be pinned to the top until a date. */
export default defineForm('uf_doctop', {
  flowno: field.text('流程编号'),
  reqdate: field.date('申请日期'),
  reqman: field.person('申请人'),
  reqdept: field.department('申请部门'),
  reqdept2ed: field.department('二级部门'),
  topdoc: documentField('置顶文档'),
  topdate: field.date('置顶日期'),
  topreason: field.longText('置顶理由'),
}).workflow('8a8acee281c6df2f0181cc32f61a4d61', '文档置顶申请流程', {
  '8a8acee281c6df2f0181cc2d9b3e4d3f': {},
  '8a8acee281c6df2f0181cc2e3f324d47': {},
  '8a8acee281c6df2f0181cc6d84275ca9': {
    edit: ['topdate!'],
    doAfterGetData: ({ formData, toast }) => toast(`该文档申请置顶至:【${formData.topdate}】,如需调整,请修改置顶日期`),
  },
})
