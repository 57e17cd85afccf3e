import { assumed, defineForm, field } from '@/flow'

const unfinished = '2c91a0302bbcd476012be610f27e0a3a'

/** A plan of work tasks, which is closed only when all of them are done. */
export default defineForm('uf_work_taskplan', {
  uf_work_taskplan_sub: field.table('任务计划', {
    ...assumed({ content: field.text('任务内容'), principal: field.person('责任人'), enddate: field.date('计划完成日期') }),
    state: field.select('状态'),
  }),
})
  .outline()
  .workflow('8a8ad0a03951530a01396635e9441d6a', '工作任务计划', {
    '8a8ad094426f7ba80142739026f83c58': {},
    '8a8ad0a03951530a0139663377981d0e': {},
    '8a8ad0a03951530a013966344a781d4b': {},
    '8a8ad0a03951530a013966b145871dc3': {},
    '8a8ad0a03951530a013966b19afa1de2': {
      submitBefore({ rows, refuseIf }) {
        const waits = rows('uf_work_taskplan_sub').some(({ state }) => state === unfinished)
        refuseIf(waits, '任务计划尚未完成，暂时不能提交，请及时跟进！', 'alert')
      },
    },
    '8a8ad0a03951530a013966c255531e5d': {},
  })
