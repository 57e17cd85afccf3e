import { inDays, type Sample } from '@gateway/sample'
import { projects } from '../shared/research.server'

export const sample: Sample = { main: { sampson: '弹性中涂3号样', reqtime: inDays(3) }, choices: { proname: projects } }
