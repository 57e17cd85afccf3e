import { inDays, type Sample } from '@gateway/sample'
import { personId } from '@gateway/tables/company'

const researcher = personId(273)

export const sample: Sample = {
  main: {
    mname: '新品配方评审会',
    moriginalsponsor: researcher,
    mbdate: inDays(2),
    medate: inDays(2),
    remarks: '当天需接待经销商考察团。',
  },
  layouts: { '8a8acee26e81d110016e826f22901844': { main: { agree: '', remarks: '' } } },
  choices: {
    flowno: { 'meeting-formula': 'HY-0426' },
    mloc: { 'room-large': '总部三楼大会议室', 'room-research': '研发楼201会议室' },
    agree: { 'release-yes': '同意', 'release-no': '不同意' },
  },
}
