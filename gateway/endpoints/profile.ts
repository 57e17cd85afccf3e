import { now } from '../../src/utils/dates'
import { type Endpoint, type Endpoints, Refusal } from '../call'
import { readFiled } from '../filed'
import { provedPhone } from './account'

/** What users may change in their own record, and what it must look like. */
const editable: Record<string, RegExp> = {
  email: /^\S+@\S+\.\S+$/,
  tel1: /^[\d\s+()-]{3,20}$/,
  tel2: /^1\d{10}$/,
  headerurl: /^(https?:\/\/|\/)[^\s"'<>]+$/,
}

const modifyHumresBasicInfo: Endpoint = (fields: Record<string, unknown>, call) => {
  const changes = Object.entries(fields).map(([key, value]) => [key.toLowerCase(), value] as const)
  for (const [column, value] of changes) {
    if (!Object.hasOwn(editable, column)) throw new Refusal('该信息不可修改')
    if (typeof value !== 'string' || !editable[column]!.test(value)) throw new Refusal('格式不正确')
    if (column === 'tel2' && !provedPhone(call, value)) throw new Refusal('请先验证新手机号')
  }
  for (const [column, value] of changes) call.db.run(`update humres set ${column} = ? where id = ?`, value as string, call.user.id)
}

/** Keeps what was sent. */
const keep =
  (kind: string, required: string[]): Endpoint =>
  (body, call) => {
    const { id, content } = readFiled(body, call)
    if (required.some(key => !content[key]?.length)) throw new Refusal('请填写完整后再提交')
    const paper = { id, kind, person: call.user.id, created: now(), content: JSON.stringify(content) }
    call.db.insert('officepaper', [paper], 'or replace')
  }

export const profile: Endpoints = {
  modifyHumresBasicInfo,
  sideStation: keep('sideStation', ['dh', 'projectname', 'qtpzry', 'bw', 'sfglqtbm', 'pznr', 'sgzp', 'ysr']),
  submitInnerMessage: keep('innerMessage', ['title', 'content', 'toman']),
}
