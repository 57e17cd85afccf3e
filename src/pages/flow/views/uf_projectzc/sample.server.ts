import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { constructmj: '36000', reason: '重点项目，申请样板及技术人员支持' },
  choices: { relateprocess: { 'supported-flats': '高新区人才公寓项目', 'supported-hospital': '城南医院改扩建工程' } },
  others: {
    v_project: [
      {
        requestid: 'supported-flats',
        condeno: 'XM202400131',
        applydate: inDays(-60),
        area: '36000',
        importdate: inDays(25),
        sampledate: inDays(-20),
        contractdate: inDays(-5),
      },
      { requestid: 'supported-hospital', condeno: 'XM202400158', applydate: inDays(-12), area: '14500', importdate: inDays(70) },
    ],
  },
}
