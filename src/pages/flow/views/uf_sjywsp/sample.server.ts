import { idFrom } from '@gateway/make/chance'
import { inDays, type Sample } from '@gateway/sample'
import { logTypes } from '@gateway/workflow'
import { yesNoLists } from '../../../../flow/definition/fields'

const consultation = '8a8acee275b4eef60175b6609dc6663f'
const notice = '8a8acee275b4eef60175b6609dc6663d'
const signing = '4028a1817688fcee01768919a9740145'

const register = [
  ['stock', '钛白粉库存账实不符', '领料改为扫码过账，每月末由财务监盘。', 'finding-practice', 'advice-process', 'audited-plant'],
  [
    'scrap',
    '废旧包装桶处置未经比价',
    '处置前至少取得三家报价。',
    'finding-rules',
    'advice-process,advice-account',
    'audited-plant,audited-buying',
  ],
  ['expiry', '过期色浆未及时报废', '按月清理临期物料并计提跌价。', 'finding-practice', 'advice-account', 'audited-plant'],
].map(([name, sjfxbt, sjjyms, wtlx, sjjylx, zgbm], n) => ({
  fxrequestid: `finding-${name}`,
  fxwtbh: `FX-00${n + 1}`,
  sjfxbt: sjfxbt!,
  sjjyms: sjjyms!,
  wtlx: wtlx!,
  sjjylx: sjjylx!,
  zgbm: zgbm!,
}))

const signed = { requestid: idFrom('request', 'uf_sjywsp', idFrom('uf_sjywsp', signing)), operator: '402881e70be6d209010be75668750014' }
const signOff = (daysAgo: number, remark: string, logtype = logTypes.submit) => ({
  ...signed,
  id: `audit-sign-off-${daysAgo}`,
  stepid: 'audit-sign-off',
  logtype,
  operatedate: inDays(-daysAgo),
  remark,
})

export const sample: Sample = {
  main: {
    title: '成都工厂存货管理审计',
    neirong: '<p>抽盘原料及成品共120项，发现的问题及建议见明细。</p>',
    reason: '现场审计已结束，提请审批',
    sfzhq: yesNoLists.staff.no,
    zchqr: '',
    gsqpyj: '同意',
    bgqprq: inDays(-5),
  },
  tables: { uf_sjywsp_mx: register.slice(0, 1).map(({ fxwtbh, sjfxbt, sjjyms }) => ({ wtbh: fxwtbh, title: sjfxbt, sjjyms })) },
  layouts: {
    '4028a18176274e460176286edf1911f9': { main: { lclx: consultation } },
    '8a8acee275b4eef60175b65978616554': {
      main: { lclx: notice, neirong: '<p>审计组将于下周一进场，请准备存货台账。</p>', reason: '按年度审计计划开展' },
    },
  },
  refused: { '4028a18176274e4601762862d0931084': { main: { sfzhq: yesNoLists.staff.yes } } },
  choices: {
    lclx: {
      '8a8acee275b4eef60175b6609dc66640': '审计报告',
      [notice]: '审计通知',
      '8a8acee275b4eef60175b6609dc6663e': '审计方案',
      [consultation]: '征求意见稿',
      '8a8acee275b4eef60175b6609dc66641': '其他',
    },
    chooseQuestion: Object.fromEntries(register.map(({ fxrequestid, sjfxbt }) => [fxrequestid, sjfxbt])),
    'uf_sjywsp_mx.wtlx': { 'finding-practice': '执行不到位', 'finding-rules': '制度缺失' },
    'uf_sjywsp_mx.sjjylx': { 'advice-process': '完善流程', 'advice-account': '账务调整' },
    'uf_sjywsp_mx.zgzrbm': { 'audited-plant': '成都工厂', 'audited-buying': '采购部' },
  },
  others: {
    v_sj_fxwtk: register,
    requeststep: [{ ...signed, id: 'audit-sign-off', nodeid: '8a8acee275b4eef60175b63541295d4a', submitdate: `${inDays(-2)} 10:00:00` }],
    requestlog: [signOff(5, '同意'), signOff(2, '<p>同意发布，&nbsp;请责任部门限期整改。</p>'), signOff(1, '请传阅', logTypes.forward)],
  },
}
