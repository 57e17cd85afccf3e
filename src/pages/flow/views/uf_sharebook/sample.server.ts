import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    title: '把问题解决在现场',
    keyword: '精益、现场管理',
    bkname: '车间里的改善',
    writer: '沈立言',
    publisharea: '东海工业出版社',
    publishnx: '2021',
    content: '<p>书中说，浪费要到现场才看得见。</p><p>我们照此观察了灌装线一周，找到三处等待，已改掉两处。</p>',
    sharereason: '案例都来自流程型工厂，适合班组长阅读',
  },
  layouts: { '8a8ad0944db3d3e3014dbcb1e0190c52': { main: { category: 'library' } } },
  choices: {
    category: { '8a8ad0944db3d3e3014dbc74640c05a4': '读书分享', library: '线上书库' },
    bookstyle: { management: '经营管理', technology: '专业技术' },
  },
}
