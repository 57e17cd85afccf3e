import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { newworkplace1: '成都工厂', pxd1: '', zcgzd1: '', amount: 1500, reason: '调往成都工厂负责新产线投产' },
  choices: {
    category: {
      '8a8ad0c367a0b4aa0167b60d71f35b6e': '异地调动',
      '8a8ad0c367a0b4aa0167b60d71f35b6f': '异地培训',
      '8a8ad0c367a0b4aa0167b60d71f35b70': '异地支持',
    },
  },
}
