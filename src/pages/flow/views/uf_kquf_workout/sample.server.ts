import { inDays, type Sample } from '@gateway/sample'

const minutes = '8a8ad0205c15b6b8015c807d0a547c9e'
const notCompleted = '2c91a0302bbcd476012be610f27e0a3a'
const task = { content: '整理两厂灌装线的改造清单' }

export const sample: Sample = {
  lookupsOnlyFill: true,
  main: { tzlx: 'trip-unchanged', reason: '到河南、河北分厂考察水性漆灌装线' },
  tables: {
    uf_ccmd: [{ kcd: 'branch-henan' }, { kcd: 'branch-hebei' }],
    uf_xxmd: [{ content: '自动灌装线的换色清洗流程' }],
    uf_ccxc: [
      { begindate: inDays(4), enddate: inDays(5), place: '郑州' },
      { begindate: inDays(6), enddate: inDays(7), place: '石家庄' },
    ],
    uf_kqoutairticketzib: [{ airdate: inDays(4), route: '上海虹桥—郑州新郑' }],
    uf_trip_taskplan: [{ ...task, state: notCompleted }],
  },
  layouts: { [minutes]: { tables: { uf_trip_taskplan: [{ ...task, state: '', pridept: '' }] } } },
  refused: { [minutes]: { tables: { uf_trip_taskplan: [] } } },
  choices: {
    tzlx: { 'trip-unchanged': '行程不变', 'trip-changed': '行程变更', '8a8acee279c619140179c68b1450240a': '取消出差' },
    'uf_ccmd.kcd': { 'branch-henan': '河南分厂', 'branch-hebei': '河北分厂', 'branch-putian': '莆田分厂' },
    'uf_ccmd.sfapzu': { 'lodging-arranged': '是', 'lodging-not-arranged': '否' },
    'uf_trip_taskplan.state': { [notCompleted]: '未完成', 'task-completed': '已完成' },
  },
}
