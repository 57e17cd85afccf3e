import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    title: '艺术漆新品上市文章全员转发',
    wzyfbqd: '公司公众号',
    wzyfblj: 'https://news.example/art-paint',
    content: '<p>十二款新色，把光影留在墙上。艺术漆新品今日上市，欢迎到店体验。</p>',
    sqfbtate: inDays(3),
    jyfbdate: inDays(4),
  },
  choices: {
    rwlevel: { 'grade-a': 'A级', 'grade-b': 'B级' },
    rwtype: { 'product-publicity': '产品宣传' },
    relateflow: { 'art-paint-article': '软文发布申请-艺术漆新品上市' },
    jhfbpq: { 'this-week': '本周', 'next-week': '下周' },
  },
}
