import { defineForm, field, onAnyFailure } from '@/flow'
import { related } from '../shared/documents'
import type * as lookups from './lookups.server'

/** A message from one employee to others. */
export default defineForm('uf_innermessage', {
  title: field.text('标题'),
  reqdept: field.department('部门'),
  reqman: field.person('留言人'),
  reqdate: field.date('留言日期'),
  reqtime: field.time('留言时间'),
  content: field.richText('留言内容'),
  toman: field.people('被留言人'),
  copyman: field.people('抄送'),
  addition: related.files,
  doc: related.documents,
  customerid: related.customers,
  project: related.project,
  flow: related.requests,
  orgid: field.department('单位'),
})
  .asks<typeof lookups>()
  .workflow('402880b223ffb124012408f380970969', '内部留言', {
    '*': { hide: ['project', 'orgid'] },
    '8a8ad0de683181f2016897bc36ba2a57': {
      edit: ['title!', 'toman!', 'copyman', 'addition', 'doc', 'customerid', 'flow'],
      defaults: {
        reqman: 'currentUser',
        reqdate: 'currentDate',
        reqtime: 'currentTime',
        reqdept: ({ find, formData }) => onAnyFailure(find.departmentOf(formData.reqman), undefined),
        orgid: ({ find, formData }) => onAnyFailure(find.companyUnitOf(formData.reqman), undefined),
      },
    },
    '402880b223ffb124012408f20d020955': {},
    '8a8ad09d3f02f124013f04dd2d1d1128': {},
  })
