import type { Sample } from '@gateway/sample'

const task = { erflowname: 'taskDue', content: '月度经营会议的任务“完成真石漆降本方案”将于三天后到期，请反馈完成情况。' }

export const sample: Sample = {
  main: { erflowname: 'stockDiffers', content: '成都工厂钛白粉的账面库存与盘点数量相差1.2吨，请核实。', opinion: '' },
  layouts: {
    '8a8ad09446a2db9a0146b1ba01954bae': { main: { opinion: '一张领料单漏过账，已补录。' } },
    '8a8acee27ac20aae017ac26c800d045b': { main: task },
    '8a8acee27ac20aae017ac2704af306f1': { main: { ...task, opinion: '方案已完成，下周开始中试。' } },
  },
  choices: { erflowname: { stockDiffers: '库存差异预警', taskDue: '会议任务到期提醒' } },
}
