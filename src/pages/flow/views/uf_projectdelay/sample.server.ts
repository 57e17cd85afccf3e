import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { delaytime: inDays(20), yqcs: 1, dalayreason: '总包外墙抹灰尚未完成，施工队推迟进场。' },
  choices: { updatetype: { postponed: '延期', waived: '免技术交底' } },
}
