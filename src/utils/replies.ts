import type { Reply } from './call'

/** What a reply holds; fails when the server refused, of which the request layer has told the user. */
export function dataOf<Data>({ code, data }: Reply<Data>): Data | null {
  if (code !== 200) throw new Error(`refused with ${code}`)
  return data
}
export const rowsOf = <Row>(reply: Reply<Row[]>): Row[] => dataOf(reply) ?? []

/** Whether a flag is set. Servers write it as "1" and "0", as 1 and 0, or as true and false. */
export const isOn = (flag: unknown) => Number(flag) > 0

/* What the gateway answers to the calls that many pages make. The stand-in's endpoints are held to the same types. */

/** The record of whoever is signed in. */
export interface UserInfo {
  id: string
  loginName: string
  objname: string
  /** Staff number. */
  objno: string
  orgid: string
  orgidDesc: string
  /** The department, above the organisation unit. */
  extrefobjfield12: string
  extrefobjfield12Desc: string
  mainstationDesc: string
  seclevel: number
  headerUrl: string
  /** The office telephone. */
  tel1: string
  /** The mobile number. */
  tel2: string
  email: string
  genderDesc: string
}

/** A colleague, on his own page. */
export interface PersonCard {
  id: string
  name: string
  headPic: string
  gender: string
  /** Staff number. */
  jobNum: string
  phone: string
  email: string
  orgidDesc: string
  extrefobjfield12Desc: string
  mainstationDesc: string
  isfavor: number
}

/** An entry of the contact book that can be picked; without a type it is a person. */
export interface Contact {
  id: string
  name: string
  type?: 'personal' | 'organization' | 'group'
  /** A group's name, as the gateway calls it. */
  groupname?: string
  /** A person's photo. */
  imgUrl?: string
  /** How many people an organisation has. */
  num?: number
  /** A person's post. */
  mainstationDesc?: string
}

interface Section {
  name: string
  list: Contact[]
}

/** A list of the contact book as the server gives it. */
export interface Book {
  dataList: Section[]
  size: number
  /** Organisations and people stand in one list. */
  organdperson?: boolean
}

/** One request in a list, as the server sends it. */
export interface RequestRow {
  requestid: string
  requestname: string
  workflowid: string
  workflowname: string
  /** The node at which the user handles the request, and its name. */
  currentnode: string
  requestnode: string
  creator: string
  receivedate: string
  userimage?: string
  /** "1": masked, nobody sees who created it. */
  isshield?: string
  /** "1": has been read. */
  isreceived?: string
  /** Anything puts a mark in the corner. */
  tag?: string
  /** The post under which the user handles it. */
  postsetid?: string
  /** "ht": a task of the BPM system, with the values that its page wants. */
  bpmsource?: string
  status?: string
  ownerId?: string
  assigneeId?: string
  isbpmtask?: string
  procInstId?: string
  isRead?: string
  nodeId?: string

  /** "1": may be submitted from the list. Known a moment after the row itself. */
  allowflag?: string
  /** Ticked for a batch. */
  check?: boolean
}

/** How many requests of a workflow wait for the user. */
export interface WorkflowNumber {
  workflowid: string
  workflowname: string
  workflownum: number
}

/** By call. */
export interface Replies {
  getUserInfo: UserInfo
  getPersonInfo: PersonCard
  getContactBook: Book
  getAllHumresByOrgId: { dataList: Contact[] }
  getApprovalTodoList: RequestRow[]
  getApprovalDoneList: RequestRow[]
  getApprovalEndList: RequestRow[]
  getMyFlowList: RequestRow[]
  getPersonalTodoWorkflowNumList: WorkflowNumber[]
  countApprovalTodo: number
  /** The numbers on the tools, by their keys. */
  countAppTodoInfo: { keyname: string; cnt: number }[]
  getNotifyNum: number
}
