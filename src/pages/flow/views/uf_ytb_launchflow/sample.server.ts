import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { col1: '<p>岩棉保温一体板已通过型式检验，先向下列客户开放。</p>' },
  choices: { sellflag: { 'board-for-sale': '可售', 'board-blocked': '禁售' } },
  words: { 存货代码: ['YTB-3010', 'YTB-3050'] },
}
