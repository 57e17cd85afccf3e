import type { Sample } from '@gateway/sample'

const unfinished = '2c91a0302bbcd476012be610f27e0a3a'
const tasks = (state: string) => ({
  uf_work_taskplan_sub: [
    { content: '确定新版色卡的颜色', state: 'finished' },
    { content: '校色并印制色卡', state },
  ],
})

export const sample: Sample = {
  main: { reason: '春季订货会前更新内墙漆色卡' },
  tables: tasks('finished'),
  refused: { '8a8ad0a03951530a013966b19afa1de2': { tables: tasks(unfinished) } },
  choices: { 'uf_work_taskplan_sub.state': { finished: '已完成', [unfinished]: '未完成' } },
}
