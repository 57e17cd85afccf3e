import { inDays, type Sample } from '@gateway/sample'

const [finished, unfinished] = ['8a8acee272cc29900172cca05f901021', 'improvement-unfinished']
const visits = { weakness: '走访经销商不够', step: '每月走访不少于六家门店', isfinish: finished }
const coaching = { weakness: '对新员工的辅导不够及时', step: '每两周面谈一次', isfinish: unfinished, finishtime: '', example: '' }

export const sample: Sample = {
  main: { reason: '改进计划到期，反馈完成情况' },
  tables: { uf_improve_plan_child: [{ ...visits, finishtime: inDays(-10), example: '上月走访八家门店，解决了两起调色偏差' }, coaching] },
  layouts: {
    '8a8acee272cc29900172cc7fe2280d21': { tables: { uf_improve_plan_child: [{ ...visits, finishtime: '', example: '' }, coaching] } },
  },
  choices: { 'uf_improve_plan_child.isfinish': { [finished]: '已完成', [unfinished]: '未完成' } },
}
