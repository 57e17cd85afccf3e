import { assumed, atMost, defineForm, field, type PageOf, plus, showWhen, whole } from '@/flow'

const scoring = defineForm('uf_train_excecute_mon', {
  ...assumed({ trainname: field.text('培训名称') }),
  judge1: field.person('第1项评分人'),
  veltoscore1: field.number('第1项评分'),
  realscore01: field.number('第1项实际得分'),
  judge2: field.person('第2项评分人'),
  veltoscore2: field.number('第2项评分'),
  realscore2: field.number('第2项实际得分'),
  veltoscore3: field.number('第3项评分'),
  judge4: field.person('第4项评分人'),
  veltoscore4: field.number('第4项评分'),
  realscore4: field.number('第4项实际得分'),
  judge5: field.person('第5项评分人'),
  veltoscore5: field.number('第5项评分'),
  realscore05: field.number('第5项实际得分'),
  judge6: field.person('第6项评分人'),
  veltoscore6: field.number('第6项评分'),
  realscore06: field.number('第6项实际得分'),
  judge7: field.person('第7项评分人'),
  veltoscore7: field.number('第7项评分'),
  realscore07: field.number('第7项实际得分'),
  judge8: field.person('第8项评分人'),
  veltoscore8: field.number('第8项评分'),
  realscore08: field.number('第8项实际得分'),
  judge10: field.person('第10项评分人'),
  veltoscore10: field.number('第10项评分'),
  realscore10: field.number('第10项实际得分'),
  totalscore3: field.integer('评分合计'),
  ...assumed({
    judge1note: field.richText('第1项评分说明', { saved: false }),
    judge2note: field.richText('第2项评分说明', { saved: false }),
    judge3note: field.richText('第3项评分说明', { saved: false }),
    judge4note: field.richText('第4项评分说明', { saved: false }),
    judge5note: field.richText('第5项评分说明', { saved: false }),
    judge6note: field.richText('第6项评分说明', { saved: false }),
    judge7note: field.richText('第7项评分说明', { saved: false }),
  }),
}).outline()
type Page = PageOf<typeof scoring>

/** The items of the self-assessment, each scored by its own judge. */
const items = [
  { judge: 'judge1', score: 'veltoscore1', most: 20, copy: 'realscore01' },
  { judge: 'judge2', score: 'veltoscore2', most: 10, copy: 'realscore2' },
  { judge: 'judge4', score: 'veltoscore4', most: 10, copy: 'realscore4' },
  { judge: 'judge5', score: 'veltoscore5', most: 10, copy: 'realscore05' },
  { judge: 'judge6', score: 'veltoscore6', most: 20, copy: 'realscore06' },
  { judge: 'judge7', score: 'veltoscore7', most: 20, copy: 'realscore07' },
  { judge: 'judge8', score: 'veltoscore8', most: 10, copy: 'realscore08' },
  { judge: 'judge10', score: 'veltoscore10', most: 10, copy: 'realscore10' },
] as const
/** The company's university weighs the first four in its own way. */
const universityItems = [
  { score: 'veltoscore1', most: 40 },
  { score: 'veltoscore2', most: 30 },
  { score: 'veltoscore3', most: 15 },
  { score: 'veltoscore4', most: 15 },
] as const
type Scored = (typeof items | typeof universityItems)[number]
const isOwn = (item: Scored, { formData, userInfo }: Page) => !('judge' in item) || formData[item.judge] === userInfo.id

/** The scores are open, and none that the user gives may exceed its maximum. */
const scores = (scored: readonly Scored[], message: string) => ({
  edit: scored.map(({ score }) => score),
  hint: Object.fromEntries(scored.map(({ score, most }) => [score, `赋分${most}分`])),
  submitBefore: scored.map(item => (page: Page) => isOwn(item, page) && atMost(item.score, item.most, message)(page)),
})

/** The total would tell what another judge gave. */
function showOwnItems(page: Page) {
  for (const item of items)
    if (isOwn(item, page)) page.require(item.score)
    else page.show([item.judge, item.score, 'totalscore3'], false)
}

/** A judge's score is copied where he gives it. */
const watchVeltoscore = (item: (typeof items)[number]) => (page: Page) => {
  const { formData } = page
  if (isOwn(item, page)) formData[item.copy] = formData[item.score]
  formData.totalscore3 = plus(...items.map(item => whole(formData[item.score])))
}

const copies = items.map(({ copy }) => copy)
/** Only the university gives the third score, which is no part of the total. */
const reading = { hide: copies, hint: { veltoscore3: '不计入评分合计' }, doAfterGetData: showWhen('veltoscore3', Boolean, 'veltoscore3') }

/** Scores how a training was carried out. */
export default scoring.workflow('8a8ad0de697f9eee0169910c4f8c77c1', '培训执行评分', {
  '8a8acee26cebb079016cefeac82f0f6d': reading,
  '8a8acee26f783be9016f79b741cf0f39': reading,
  '8a8acee2723694b2017236a767cc0306': reading,
  // The company's university.
  '8a8acee27890ebd0017891c6c2dd60f1': {
    hide: [...copies, ...items.map(({ judge }) => judge), ...items.slice(3).map(({ score }) => score), 'totalscore3'],
    ...scores(universityItems, '对不起，恒澜达大学评分不能大于赋分！请修改后再提交，谢谢!'),
  },
  // The self-assessment.
  '8a8acee27f53b720017ffd9a90354d8c': {
    hide: [...copies, 'veltoscore3'],
    ...scores(items, '对不起，自评分数不能大于赋分！请修改后再提交，谢谢！'),
    doAfterGetData: showOwnItems,
    watchers: Object.fromEntries(items.map(item => [item.score, watchVeltoscore(item)])),
  },
  '8a8ad0de697f9eee016990fd0dec7514': reading,
  '8a8ad0de697f9eee016991024d3b768e': reading,
  '8a8ad0de697f9eee01699f44d96643a0': reading,
  '8a8ad0de697f9eee01699f58d2ea6346': reading,
})
