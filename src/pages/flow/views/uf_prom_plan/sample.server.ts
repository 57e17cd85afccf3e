import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    reqdate: inDays(-1),
    effectdate: inDays(5),
    enddate: inDays(35),
    content: '内墙乳胶漆满 20 桶赠底漆 1 桶，各专卖店同步执行。',
    reason: '装修旺季将至，带动门店备货。',
  },
  layouts: { '8a8ad094401b4d8801401f080cbf0223': { main: { enddate: inDays(8) } } },
}
