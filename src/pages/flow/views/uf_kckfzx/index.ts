import { assumed, defineForm, field, fixed, mean, type PageOf, plus, whole } from '@/flow'

const course = defineForm('uf_kckfzx', {
  ...assumed({ kcmc: field.text('课程名称') }),
  hjbm1: field.number('部门评分合计'),
  hjzx2: field.number('中心评分合计'),
  bxlpf: field.number('必需性评分'),
  zyxpf3: field.number('专业性评分'),
  syxpf3: field.number('实用性评分'),
  ljxpf3: field.number('逻辑性评分'),
  hzsxy: field.integer('商学院评分合计'),
  kcmb3: field.number('课程目标评分'),
  kcjg3: field.number('课程结构评分'),
  jxsj3: field.number('教学设计评分'),
  kjzz: field.number('课件制作评分'),
  hjvltdx3: field.integer('大学评分合计'),
  zhdf: field.number('综合得分'),
  ...assumed({
    zhdfnote: field.richText('综合得分说明', { saved: false }),
    zhdfnote1: field.richText('综合得分补充说明', { saved: false }),
  }),
}).outline()
type Page = PageOf<typeof course>

const contentScores = ['bxlpf', 'zyxpf3', 'syxpf3', 'ljxpf3'] as const
const designScores = ['kcmb3', 'kcjg3', 'jxsj3', 'kjzz'] as const
type Total = 'hjbm1' | 'hjzx2' | 'hzsxy' | 'hjvltdx3'

/** A node enters four scores. Their total and the combined score follow every input; only whole points count. */
const scoring = (
  scores: typeof contentScores | typeof designScores,
  total: Total,
  combined: (points: (key: Total) => string) => string,
) => ({
  edit: scores,
  watch({ formData, originalFormData: stored }: Page) {
    if (scores.every(key => !formData[key])) {
      // Until this node has scored, the combined score is that of an earlier one.
      if (formData[total]) Object.assign(formData, { [total]: '', zhdf: stored[total] ? '' : stored.zhdf })
      return
    }
    formData[total] = plus(...scores.map(key => whole(formData[key])))
    formData.zhdf = fixed(
      combined(key => String(whole(formData[key]))),
      2,
    )
  },
})

/** Scores a course that an employee has developed. */
export default course.workflow('8a8ad0f863af09980163b564ef22462b', '课程开发评分', {
  // The content is scored.
  '8a8acee270d9c9f90170e0f6f3f21d6f': {
    hide: ['hjzx2', ...designScores, 'hjvltdx3'],
    ...scoring(contentScores, 'hzsxy', points => mean(points('hzsxy'), points('hjbm1'))),
  },
  '8a8acee27196eebe01719a3bafb87b12': {},
  '8a8acee27642e01b017646a2f0751443': {},
  '8a8acee27642e01b017646a87c4e1942': {},
  // The design is scored; three totals count alike.
  '8a8acee27642e01b017646ca6d4b23d4': {
    hide: ['hjzx2', ...contentScores],
    ...scoring(designScores, 'hjvltdx3', points => mean(points('hjbm1'), points('hzsxy'), points('hjvltdx3'))),
  },
  '8a8acee27642e01b017646cdd0f1253a': {},
  '8a8acee27756900801775c2242063900': {},
  '8a8ad0f863af09980163b562d9d045e2': {},
  '8a8ad0f863ca47d60163cd9971b15e81': {},
  // The same, but department and centre count half together.
  '8a8ad0f863ca47d60163ce9bed796cec': {
    hide: [...contentScores, 'hzsxy'],
    ...scoring(designScores, 'hjvltdx3', points => mean(mean(points('hjbm1'), points('hjzx2')), points('hjvltdx3'))),
  },
  '8a8ad0f863ca47d60163ced3f68075d6': {},
  '8a8ad0f863ca47d60163cedb9f010592': {},
})
