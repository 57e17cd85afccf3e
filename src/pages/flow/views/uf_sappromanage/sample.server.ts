import { inDays, type Sample } from '@gateway/sample'
import { personId } from '@gateway/tables/company'

const handledBy = (person: number) => ({
  uf_operatsublist: [{ orderno: 1, runattentman: personId(person), responsetime: `${inDays(-1)} 09:20:00` }],
})

export const sample: Sample = {
  main: {
    description: '乳液到货后在SAP中无法收货过账，提示没有该工厂的操作权限。',
    reason: '影响当天原料入库',
    arrivetime: `${inDays(-1)} 14:05:00`,
    testtime: `${inDays(2)} 10:00`,
  },
  tables: handledBy(30),
  layouts: {
    '8a8ad094466663f80146699957d2012c': { tables: { uf_operatsublist: [] } },
    // `demo` has had this one before.
    '8a8ad09447234bb10147243ff8d874f8': { tables: handledBy(2) },
  },
  refused: { '8a8ad094466663f801466a055b5f0577': { main: { testtime: `${inDays(10)} 10:00` } } },
  words: {
    模块: ['物料管理', '销售分销', '财务'],
    问题分类: ['权限问题', '操作问题', '主数据问题'],
    问题处理: ['已解决', '转二线处理'],
    满意度: ['满意', '一般', '不满意'],
  },
}
