import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    title: '内墙漆有害物质检测',
    samplename: '净味抗甲醛内墙漆',
    testitem: 'VOC含量、游离甲醛、可溶性重金属',
    reason: '投标需要近期的检测报告',
  },
}
