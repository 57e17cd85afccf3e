import { assumed, beside, defineForm, field, needRows, onAnyFailure, type PageOf } from '@/flow'

const notCompleted = { state: '2c91a0302bbcd476012be610f27e0a3a', state_name: '未完成' }

const remark = (label: string) => field.longText(label, { saved: false })

const trip = defineForm('uf_kquf_workout', {
  reqman: field.person('申请人'),
  reqdate: field.date('申请日期'),
  tzlx: field.select('调整类型'),
  ...assumed({ qjbz: remark('填写说明'), qjbz1: remark('补充说明'), ccmdbz: remark('出差目的说明') }),
  uf_ccmd: field.table('出差目的', { kcd: field.select('考察地'), sfapzu: field.select('是否安排住宿') }),
  uf_xxmd: field.table('学习目的', assumed({ content: field.longText('学习内容') })),
  uf_ccxc: field.table(
    '出差行程',
    assumed({ begindate: field.date('开始日期'), enddate: field.date('结束日期'), place: field.text('地点') }),
  ),
  uf_kqoutairticketzib: field.table('机票信息', assumed({ airdate: field.date('乘机日期'), route: field.text('航程') })),
  uf_trip_taskplan: field.table('出差纪要', {
    ...assumed({ content: field.longText('纪要内容') }),
    priman: field.person('责任人'),
    pridept: field.department('责任部门'),
    state: field.select('完成状态', beside(notCompleted.state)),
  }),
}).outline()
type Page = PageOf<typeof trip>

const factories: Record<string, string> = {
  程雨桐: '莆田分厂',
  魏书岚: '四川分厂',
  邵景言: '明光分厂',
  邱乐平: '河南分厂',
  冯予安: '河北分厂',
}
const withoutMinutes = '8a8acee279c619140179c68b1450240a'

/** The approver of a branch factory answers for the visits to that factory alone. */
async function openOwnFactory({ userInfo, rows, value, edit, require }: Page) {
  const factory = factories[await onAnyFailure(value.personName(userInfo.id), '')]
  if (!factory) return
  for (const row of rows('uf_ccmd')) {
    const own = (await onAnyFailure(value.optionName(row.kcd), '')) === factory
    edit('sfapzu', own, row)
    require('sfapzu', own, row)
  }
}

function watchUfTripTaskplan({ rows }: Page) {
  for (const row of rows('uf_trip_taskplan')) if (!row.state) Object.assign(row, notCompleted)
}

async function fillDepartment({ find }: Page, row: Record<'priman' | 'pridept' | 'pridept_name', string>) {
  Object.assign(row, { pridept: '', pridept_name: '' })
  const [unit] = row.priman ? await onAnyFailure(find.departmentOf(row.priman), []) : []
  if (unit) Object.assign(row, { pridept: unit.id, pridept_name: unit.objname })
}

const needMinutes = needRows('uf_trip_taskplan', '出差纪要至少要填写一行')

/** A business trip with its itinerary, air tickets and minutes. */
export default trip.workflow('8a8ad0a03951530a01396726ba60222d', '出差申请', {
  // The branch factories arrange the visit.
  '8a8acee2776b1b7b0177718be96a691f': { hide: ['uf_xxmd', 'uf_kqoutairticketzib', 'uf_ccxc'], doAfterGetData: openOwnFactory },
  // A minister's itinerary.
  '8a8acee27ae6c7b3017aeb0bf92142f3': {
    submitBefore: ({ confirm }) => confirm('部长行程经公司审批后,若有变动,请发起出差申请调整流程进行变更,路径:人事--考勤管理--差旅管理'),
  },
  // The minutes of the trip.
  '8a8ad0205c15b6b8015c807d0a547c9e': {
    edit: ['uf_trip_taskplan', 'uf_trip_taskplan.priman', 'uf_trip_taskplan.state'],
    watchers: { uf_trip_taskplan: watchUfTripTaskplan, 'uf_trip_taskplan.priman': fillDepartment },
    submitBefore: page => page.formData.tzlx === withoutMinutes || needMinutes(page),
  },
  '8a8ad0205c15b6b8015c809060981017': {},
  '8a8ad09d3b11b3f9013b1735412534b0': {},
  '8a8ad09d3b285b0e013b3a3e4d490921': {},
  // The itinerary becomes final.
  '8a8ad09d3b285b0e013b3a3f7e4709a2': {
    submitBefore: ({ confirm }) => confirm('请确认行程是否有变动,确认提交后无法更改行程,若有变动,请自行退回流程重新修改行程.'),
  },
  '8a8ad0c36725381101674d96f14c4b33': {},
  '8a8ad0c36725381101674db82af85f29': {},
  '8a8ad0f8677233980167769595442802': {},
})
