import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { title: '内墙乳胶漆更换分散剂', describ: '原分散剂即将停产，替代品已通过中试和热储存试验。' },
  layouts: {
    '4028a181775296bb017752aeba0f002f': { main: { sftyzc: '' } },
    '8a8acee2774e05e60177528ae5f81169': { main: { wcqkfj: '' } },
  },
  words: { 变更类别: ['原料变更', '工艺变更', '设备变更'], 技术部门: ['建筑涂料研发部', '工艺技术部', '质量管理部'] },
}
