import { inDays, type Sample } from '@gateway/sample'

const tasks = [
  ['公司制度与安全须知', '讲解考勤、报销制度，参观厂区'],
  ['涂料产品基础知识', '认识内外墙漆、木器漆的主要产品和施工要点'],
  ['岗位实操', '跟随导师完成一周的日常工作'],
].map(([task, taskdetail], week) => ({
  task: task!,
  taskdetail: taskdetail!,
  begintime: inDays(7 * week - 22),
  endtime: inDays(7 * week - 16),
  evaluation: '8a8acea864e947420164f072caa6190b',
  evaluationscore: 4,
}))

export const sample: Sample = {
  main: { asbmtime: inDays(-1), finalscore: 80 },
  tables: { uf_eguide_list: tasks },
  layouts: {
    '8a8ad0945118132b015128bedbae7f52': {
      main: { finalscore: '' },
      tables: { uf_eguide_list: tasks.map(task => ({ ...task, evaluation: '', evaluationscore: '' })) },
    },
  },
  choices: {
    'uf_eguide_list.evaluation': {
      '8a8acea864e947420164f072caa6190c': '优秀',
      '8a8acea864e947420164f072caa6190b': '良好',
      '8a8acea864e947420164f072caa6190a': '一般',
      '8a8acea864e947420164f072caa61909': '较差',
      '8a8acea864e947420164f072caa61908': '未完成',
    },
  },
  refused: { '8a8ad0945118132b015128af6aec7e77': { main: { asbmtime: inDays(30) } } },
}
