import type { Sample } from '@gateway/sample'

const undecided = { main: { totur: '' } }

export const sample: Sample = {
  layouts: { '8a8ad0945118132b0151279b71447cad': undecided, '8a8ad0945118132b0151279e31cb7cd5': undecided },
  choices: { etype: { 'newly-hired': '社招新员工', graduate: '应届毕业生' }, hr: { 'appraisal-specialist': '沈雅琴' } },
}
