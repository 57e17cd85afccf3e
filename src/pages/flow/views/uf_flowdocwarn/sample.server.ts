import type { Sample } from '@gateway/sample'
import { documents } from '../shared/documents.server'

export const sample: Sample = {
  mine: true,
  main: {
    doc: 'travelRules',
    content: '<h3>第一章 总则</h3><p>本制度适用于公司全体员工。</p><h3>第二章 报销</h3><p>出差结束后十个工作日内提交报销申请。</p>',
  },
  choices: { doc: documents },
}
