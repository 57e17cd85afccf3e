import type { Sample } from '@gateway/sample'
import { usedUp } from '.'

const leftOver = { main: { sfxhwc: 'left-over', sfyjjr: '', jjperson: '' } }

export const sample: Sample = {
  main: { materialname: ['色卡与产品手册', '促销帐篷与展架'], reason: '秋季小区推广需要，现有库存不足。' },
  refused: { '8a8acee26d6c8afc016d6ceb38ed068b': leftOver, '8a8acee26d6e0c13016d70992afb092b': leftOver },
  choices: { sfxhwc: { [usedUp]: '是', 'left-over': '否' } },
}
