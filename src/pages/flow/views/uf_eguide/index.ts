import { beside, defineForm, field, keysOf, type PageOf, type Row } from '@/flow'

/** The points that each evaluation is worth. */
const pointsOf: Record<string, string> = {
  '8a8acea864e947420164f072caa61908': '0',
  '8a8acea864e947420164f072caa61909': '2',
  '8a8acea864e947420164f072caa6190a': '3',
  '8a8acea864e947420164f072caa6190b': '4',
  '8a8acea864e947420164f072caa6190c': '5',
}

const guide = defineForm('uf_eguide', {
  flowno: field.text('流程编号'),
  title: field.text('流程标题'),
  reqman: field.person('审请人（导师）'),
  reqdate: field.date('申请日期'),
  reqdept: field.department('申请部门'),
  centerorgid: field.centre('所属中心'),
  position: field.post('岗位'),
  student: field.person('学员'),
  asbmtime: field.date('允许提交时间'),
  uf_eguide_list: field.table('新员工入职指南_任务表', {
    begintime: field.date('开始日期'),
    endtime: field.date('结束日期'),
    task: field.longText('培训内容'),
    taskdetail: field.longText('带教内容'),
    evaluation: field.select('评价', beside(keysOf(pointsOf)[0]!)),
    evaluationscore: field.number('评价分数'),
  }),
  finalscore: field.number('最终得分'),
})
type Page = PageOf<typeof guide>

/** What is no plain date holds nobody back. */
function notBeforeAllowed({ formData, refuseIf }: Page) {
  const [year = '', month = '', day] = formData.asbmtime.split('-')
  const allowed = new Date(parseInt(year, 10), parseInt(month, 10) - 1, Number(day))
  refuseIf(Date.now() < allowed.getTime(), '请按照任务单时间节点，完成后提交!')
}

const [mostPoints, countedTasks] = [5, 5]

/** The final score is the share that the first tasks got of the points they could get. */
function watchUfEguideList({ formData, rows, toast }: Page) {
  const points = rows('uf_eguide_list').map(task => {
    task.evaluationscore = pointsOf[task.evaluation] ?? task.evaluationscore
    return parseInt(task.evaluationscore || '0', 10)
  })
  if (points.some(score => score > mostPoints)) toast('分数必须小于等于5!')
  const counted = points.slice(0, countedTasks)
  const sum = counted.reduce((sum, score) => (score > mostPoints ? sum : sum + score), 0)
  if (!counted.length || !(sum >= 0)) return
  const most = mostPoints * counted.length
  // Dividing first would make 7 of 25 points 28.000000000000004; only thirds are left unrounded.
  formData.finalscore = String((sum * 100) % most ? (sum / most) * 100 : (sum * 100) / most)
}

/** Points that an evaluation gave go with it. */
function dropPoints(_: Page, task: Row<typeof guide.fields, 'uf_eguide_list'>) {
  if (!task.evaluation) task.evaluationscore = ''
}

const scores = ['uf_eguide_list.evaluation', 'uf_eguide_list.evaluationscore'] as const
const unscored = { hide: [...scores, 'finalscore'] } as const

/** The tasks through which a mentor leads a new employee, and how they went. */
export default guide.workflow('8a8ad0945118132b015128d84c510035', '新员工入职指南', {
  '*': { hide: ['asbmtime'] },
  '8a8ad0945118132b015128ab884b7e4d': unscored,
  '8a8ad0945118132b015128ad54707e5b': unscored,
  '8a8ad0945118132b015128add21c7e69': unscored,
  '8a8ad0945118132b015128af6aec7e77': { ...unscored, submitBefore: notBeforeAllowed },
  '8a8ad0945118132b015128bd6cdc7f3e': unscored,
  '8a8ad0945118132b015128bedbae7f52': {
    edit: scores,
    doAfterGetData: watchUfEguideList,
    watchers: { uf_eguide_list: watchUfEguideList, 'uf_eguide_list.evaluation': dropPoints },
  },
  '8a8ad0945118132b015128c32b327f96': {},
  '8a8ad0945118132b015128cd83930004': {},
  '8a8ad0945118132b015128cdbf54001c': {},
  '8a8acea869af7fc30169b383fd243010': unscored,
  '8a8acea869af7fc30169b3848b533020': unscored,
})
