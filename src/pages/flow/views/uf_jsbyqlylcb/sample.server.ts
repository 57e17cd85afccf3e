import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { sl: 4, dw: '桶', xykcsl: 30, ylysl: 12, klysl: 18, lydd: '技术中心样品库', lysm: '用于制作耐候对比样板' },
  choices: { lywpms: { 'elastic-sample': '弹性外墙涂料样漆 5L', 'primer-sample': '抗碱底漆样漆 1L' } },
}
