import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { orderweight: 6.5, addcost: 1200, neirong: '<p>工地后天进场，等不及拼车，申请专车直送。</p>' },
  choices: { cdhzc: { 'own-truck': '专车', 'split-order': '拆单' } },
  words: { 专车费用归属: ['客户承担', '事业部承担'], 工厂类型: ['涂料工厂', '砂浆工厂'] },
}
