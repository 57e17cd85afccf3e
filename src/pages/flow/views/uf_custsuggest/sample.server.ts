import type { Sample } from '@gateway/sample'
import { answeredDirectly } from '.'

export const sample: Sample = {
  main: {
    title: '建议增加小包装修补漆',
    sugcontent: '不少业主只需修补小面积墙面，建议常用色增加1升装。',
    deptopinion: '建议已采纳，1升装将在下季度试销。',
  },
  layouts: {
    '8a8ad0f86a96afc2016a9af1b3204c79': { main: { desman: '' } },
    '8a8ad094430d5161014328986ecf2591': { main: { isneedchk: '', staffno: '', staffdept: '', deptopinion: '' } },
    '8a8ad094430d51610143289917b225ad': { main: { deptopinion: '' } },
  },
  choices: { isneedchk: { routed: '是', [answeredDirectly]: '否' } },
  words: { 建议人: ['王建国', '李秀兰', '陈志强'] },
}
