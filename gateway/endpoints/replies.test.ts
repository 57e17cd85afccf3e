// @vitest-environment node
import { afterAll, expect, test } from 'vitest'
import { defineForm } from '../../src/flow'
import type { Contact, Replies, RequestRow } from '../../src/utils/replies'
import { makeBackend } from '../direct'
import { forms } from '../forms'
import { personId } from '../tables/company'

const form = defineForm('uf_test_replies', {}).workflow('a'.repeat(32), '回复', { ['b'.repeat(32)]: {} })
forms.set(form.table, form)
const backend = makeBackend(form)
afterAll(() => backend.close())

const text = expect.any(String)
const number = expect.any(Number)
const person: Contact = { id: text, name: text, type: 'personal', imgUrl: text, mainstationDesc: text }
const card: RequestRow = {
  requestid: text,
  requestname: text,
  workflowid: text,
  workflowname: text,
  currentnode: text,
  requestnode: text,
  creator: text,
  receivedate: text,
  isreceived: text,
}
/** The types can't see what a statement selects. */
const expected: { [Name in keyof Replies]: [reply: Replies[Name], body?: object] } = {
  getUserInfo: [
    {
      id: text,
      loginName: text,
      objname: text,
      objno: text,
      orgid: text,
      orgidDesc: text,
      extrefobjfield12: text,
      extrefobjfield12Desc: text,
      mainstationDesc: text,
      seclevel: number,
      headerUrl: text,
      tel1: text,
      tel2: text,
      email: text,
      genderDesc: text,
    },
  ],
  getPersonInfo: [
    {
      id: text,
      name: text,
      headPic: text,
      gender: text,
      jobNum: text,
      phone: text,
      email: text,
      orgidDesc: text,
      extrefobjfield12Desc: text,
      mainstationDesc: text,
      isfavor: number,
    },
    { id: personId(3) },
  ],
  getContactBook: [
    { dataList: expect.arrayContaining([{ name: text, list: expect.arrayContaining([expect.objectContaining(person)]) }]), size: number },
    { pid: backend.as('demo').user.orgid },
  ],
  getAllHumresByOrgId: [{ dataList: [person] }, { contactList: [{ id: personId(3) }], pageNo: 1, pageSize: 9 }],
  getApprovalTodoList: [[card]],
  getApprovalDoneList: [[card]],
  getApprovalEndList: [[card]],
  getMyFlowList: [[card]],
  getPersonalTodoWorkflowNumList: [[{ workflowid: text, workflowname: text, workflownum: number }]],
  countApprovalTodo: [number],
  countAppTodoInfo: [[{ keyname: 'waitHandle', cnt: number }]],
  getNotifyNum: [number],
}

test.each(Object.entries(expected))('%s answers what the app reads of it', async (name, [reply, body]) => {
  const { data } = await backend.as('demo').call(name, body)
  expect({ data: Array.isArray(data) ? data.slice(0, 1) : data }).toMatchObject({ data: reply })
})
