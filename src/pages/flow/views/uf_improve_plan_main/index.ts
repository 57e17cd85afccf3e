import { assumed, beside, defineForm, field } from '@/flow'

const finished = '8a8acee272cc29900172cca05f901021'

/** Records which of the planned improvements are finished. */
export default defineForm('uf_improve_plan_main', {
  uf_improve_plan_child: field.table('改进计划', {
    ...assumed({ weakness: field.longText('待改进问题'), step: field.longText('改进措施') }),
    isfinish: field.select('是否完成', beside(finished)),
    finishtime: field.date('完成时间'),
    example: field.longText('改进事例'),
  }),
})
  .outline()
  .workflow('8a8acee272c501bf0172c67d1579396e', '个人改进计划', {
    '8a8acee272cc29900172cc7fe2280d21': {
      edit: ['uf_improve_plan_child.isfinish', 'uf_improve_plan_child.finishtime', 'uf_improve_plan_child.example'],
      watchers: {
        uf_improve_plan_child: function watchUfImprovePlanChild({ rows, require }) {
          for (const row of rows('uf_improve_plan_child')) require(['finishtime', 'example'], row.isfinish === finished, row)
        },
      },
    },
    '8a8acee272c501bf0172c6a2ff1f406d': {},
    '8a8acee272cc29900172cc7a49970c66': {},
    '8a8acee272cc29900172cc7cc1840cbf': {},
    '8a8acee2752103a401752123c9522885': {},
    '8a8acee2752103a401752124ca6e28b8': {},
  })
