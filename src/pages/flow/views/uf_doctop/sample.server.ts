import { inDays, type Sample } from '@gateway/sample'
import { documents } from '../shared/documents.server'

export const sample: Sample = {
  main: { topdoc: 'travelRules', topdate: inDays(14), topreason: '新版差旅标准下月起执行，需要全体员工知晓。' },
  choices: { topdoc: documents },
}
