import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { carname: '比亚迪', passno: 'T-0386', remark: '上下班通勤使用。' },
  layouts: { '8a8acee27b734a8f017b76bc732c1ba8': { main: { passno: '' } } },
  choices: {
    carcolor: { 'car-white': '白色', 'car-black': '黑色', 'car-silver': '银色', 'car-red': '红色' },
  },
}
