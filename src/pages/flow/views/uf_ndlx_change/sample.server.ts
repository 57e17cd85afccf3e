import type { Sample } from '@gateway/sample'
import { projects } from '../shared/research.server'

export const sample: Sample = {
  main: { title: '年度立项调整', changecontent: '上市时间由第二季度调整到第四季度', reason: '新国标即将实施，配方需要重新送检' },
  choices: { projectname: projects },
}
