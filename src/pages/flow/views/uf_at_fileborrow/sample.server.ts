import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    title: '借阅成都工厂环评档案',
    borrowfile: '成都工厂一期环评批复',
    borrowreason: '办理排污许可证延续，需核对原批复。',
    remark: '三个工作日内归还。',
  },
  choices: {
    borrowstype: { 'file-original': '借阅原件', 'file-copy': '复印' },
  },
}
