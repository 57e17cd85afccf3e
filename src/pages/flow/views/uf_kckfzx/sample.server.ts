import type { Sample } from '@gateway/sample'

const designUnscored = { kcmb3: '', kcjg3: '', jxsj3: '', kjzz: '', hjvltdx3: '', zhdf: '' }

export const sample: Sample = {
  main: {
    kcmc: '乳胶漆常见施工问题及处理',
    reason: '课程已完成试讲，申请评分入库',
    hjbm1: 80,
    hjzx2: 90,
    bxlpf: 23,
    zyxpf3: 22,
    syxpf3: 24,
    ljxpf3: 22,
    hzsxy: 91,
    kcmb3: 20,
    kcjg3: 25,
    jxsj3: 22,
    kjzz: 18,
    hjvltdx3: 85,
    zhdf: 85.33,
  },
  layouts: {
    '8a8acee270d9c9f90170e0f6f3f21d6f': { main: { bxlpf: '', zyxpf3: '', syxpf3: '', ljxpf3: '', hzsxy: '', ...designUnscored } },
    '8a8acee27642e01b017646ca6d4b23d4': { main: designUnscored },
    '8a8ad0f863ca47d60163ce9bed796cec': { main: designUnscored },
  },
}
