import { inDays, type Sample } from '@gateway/sample'
import { taskTable } from '../shared/bookingTasks.server'

const month = inDays(31).slice(0, 7)
const plans = [
  ['南京', '经销商导购产品知识培训'],
  ['苏州', '油工艺术漆施工实操'],
  ['杭州', '门店调色系统培训'],
] as const

export const sample: Sample = {
  main: { belongmonth: `${month}-01`, remark: '配合华东区新品上市' },
  tables: {
    uf_monthts_sub: plans.map(([place, workplan], n) => {
      const tripdate = `${month}-1${n}`
      return { pid: String(n + 1), tripdate, week: `星期${'日一二三四五六'[new Date(tripdate).getUTCDay()]}`, place, workplan }
    }),
  },
  others: taskTable,
}
