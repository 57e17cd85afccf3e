import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    title: '官网产品中心更新艺术漆系列',
    stardate: inDays(2),
    completiondate: inDays(9),
    nr: '<p>产品中心新增艺术漆系列页面，含产品介绍、色卡和检测报告。</p>',
  },
  choices: { project: { 'product-pages': '产品中心', 'case-pages': '工程案例' } },
}
