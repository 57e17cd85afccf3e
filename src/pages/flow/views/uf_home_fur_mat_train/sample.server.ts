import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    demandtype: 'team,customer,project',
    areaprovinceteam: '省区12名业务员的水性木器漆产品知识培训',
    customerteamtrain: '两家家具厂喷涂班组的施工培训',
    projassist: '协助样板间打样',
    otherdemand: '',
    mayarrivedtime: inDays(14),
    arrivedate: inDays(15),
  },
  layouts: {
    '8a8acee279c619140179c6a890322a22': { main: { manfromgm: '' } },
    '8a8acee279c619140179c6a921e62a35': { main: { arrivedate: '' } },
  },
  choices: { demandtype: { team: '大区及省区团队', customer: '客户团队培训', project: '项目协助', other: '其它需求' } },
}
