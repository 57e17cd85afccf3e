import { compute, defineForm, field, keysOf, num, type PageOf, plus } from '@/flow'

const maxima = { realscore002: 25, realscore003: 20, realscore004: 10, realscore005: 15, realscore006: 10, realscore007: 10 }
type Bounded = keyof typeof maxima
const bounded = keysOf(maxima)
const scores = ['realscore001', ...bounded] as const
const score = (label: string, key: Bounded) => field.number(label, { hint: `赋分${maxima[key]}分` })

const scoring = defineForm('uf_salebehalf', {
  realscore001: field.number('第一项评分'),
  realscore002: score('第二项评分', 'realscore002'),
  realscore003: score('第三项评分', 'realscore003'),
  realscore004: score('第四项评分', 'realscore004'),
  realscore005: score('第五项评分', 'realscore005'),
  realscore006: score('第六项评分', 'realscore006'),
  realscore007: score('第七项评分', 'realscore007'),
  realscore: field.number('总分'),
}).outline()
type Page = PageOf<typeof scoring>

/** There is no total while a score is no number. */
function total(page: Page) {
  if (scores.some(key => isNaN(Number(page.formData[key])))) page.clear('realscore')
  else compute('realscore', scores, plus)(page)
}

/** Scores a salesperson's conduct on seven items. */
export default scoring.workflow('8a8acee28336354201833c62c67162c7', '销售行为评分', {
  '*': { watch: total },
  '8a8acee28336354201833c61b3c7627d': {
    edit: scores,
    submitBefore({ formData, refuseIf }) {
      for (const key of bounded) refuseIf(num(formData[key]) > maxima[key], '对不起,评分分数不能大于赋分!请修改后再提交,谢谢!')
      for (const key of scores) refuseIf(num(formData[key]) < 0, '对不起,评分分数不能小于0分!请修改后再提交,谢谢!')
    },
  },
  'first-item': {
    task: '填写第一项评分',
    edit: ['realscore001'],
    submitBefore: ({ formData, refuseIf }) => refuseIf(num(formData.realscore001) < 0, '对不起,评分分数不能小于0分!请修改后再提交,谢谢.'),
  },
})
