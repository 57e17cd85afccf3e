import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { reason: '原保管人调岗，资产随工作一并交接' },
  choices: {
    checktype: { 'of-keeper': '保管人变更', '8a8acee27a3edba5017a40d12f7c1b5a': '管理员变更' },
    muduletype: { office: '办公设备', laboratory: '实验仪器' },
  },
}
