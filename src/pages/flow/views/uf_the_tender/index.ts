import { defineForm, field } from '@/flow'

/** Publishes a tender, or who won it, on the company's website. */
export default defineForm('uf_the_tender', {
  flowno: field.text('流程编号'),
  applydate: field.date('填报日期'),
  publicitytype: field.select('公示类型', '8a8acee27a9f784c017aa3fc8ba102f4'),
  applydept: field.department('申请部门'),
  applyorg: field.department('申请组织'),
  projectname: field.text('项目名称'),
  applier: field.person('发起人'),
  checkman: field.people('审批人'),
  status: field.select('审批状态', '8a8acee27aa7dd68017aa8bc5a665360'),
  title: field.text('公示标题'),
  content: field.richText('公示内容'),
  filelist: field.files('附件'),
  remarks: field.longText('备注'),
}).workflow('8a8acee27a9f784c017aa3d98e5d7ce3', '官网招标中标信息公示申请流程', { '8a8acee27a9964ae017a99a8e3ef0837': {} })
