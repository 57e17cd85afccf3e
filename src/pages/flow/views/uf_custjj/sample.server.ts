import type { Sample } from '@gateway/sample'
import { personId } from '@gateway/tables/company'

export const sample: Sample = {
  main: { yapplier: personId(40), sqyy: '原跟进人已调往其他省区，该客户由我继续跟进。' },
  choices: { style: { moved: '调岗交接', 'after-leaving': '离职交接' } },
  words: { 客户状态: ['意向客户'], 人事状态: ['在职'] },
}
