import { field } from '@/flow'
import { pickers } from './ids'

/** One document of the document store. */
export const documentField = (label: string) => field.record(label, '402881e70bc70ed1010bc710b74b000d')

/** What a message or a contact sheet may refer to. */
export const related = {
  files: field.files('相关附件'),
  documents: field.records('相关文档', pickers.document),
  customers: field.records('相关客户', '5c78e08423194a4801232cb290b503d1'),
  project: field.record('相关项目', '402882082e5a59c2012e5adbdca80015'),
  requests: field.records('相关流程', field.request('').fieldtype),
}

export const approvalType = field.select('审批类型', '8a8ad09d3b1e0810013b263d6a8165b0')
