import { inDays, type Sample } from '@gateway/sample'
import { personId } from '@gateway/tables/company'
import { each, keysOf, yesNoLists } from '@/flow'
import { explanations, practicename, scoreChoices } from '../shared/improvement.server'
import { factories, groupOf, prefixes } from './factories'

const { yes, no } = yesNoLists.staff
const names = {
  pt: '平塘工厂',
  sc: '四川工厂',
  ah: '安徽工厂',
  hn: '河南工厂',
  tj: '天津工厂',
  hb: '河北工厂',
  fj: '福建工厂',
  hj: '环境安全',
  wl: '物流',
  gy: '工艺',
  sb: '设备',
  gc: '工程',
  zl: '质量',
  pc: '排产',
  cg: '采购',
  sx: '数字信息',
  jt: '集团职能',
  cw: '财务',
  dyhb: '第一联营厂',
  dyqy: '第二联营厂',
  zgc: '重工厂',
}
const listed = keysOf(names)
const undecided = { main: { iftermination: '', applicabledep: '' } }
const answered = {
  main: { ptapply: yes, ptperson: personId(12), ptdate: inDays(30), scapply: no, screason: '本厂只生产水性产品，不使用清洗溶剂' },
}

export const sample: Sample = {
  main: {
    practicename,
    updatetime: inDays(-1),
    practicedescription: '清洗调漆缸的溶剂经沉降、过滤后回用于头道清洗',
    beforesituation: '每次换色耗用新溶剂约40公斤，用后全部作危险废物处置',
    aftersituation: '头道清洗全部使用回收溶剂，新溶剂用量减少六成',
    estbenefits: '每年约21万元',
    ...explanations,
    selfscores: '40',
    iftermination: no,
    applicabledep: [factories.pt.option, factories.sc.option].join(),
    sigopinion: '',
    ...each(prefixes.flatMap(groupOf), ''),
  },
  tables: { uf_bpteammembers: [14, 15].map((n, place) => ({ serialnum: place + 1, name: personId(n), worknum: String(10_000 + n) })) },
  layouts: {
    '8a8acee272e51bca0172e5bc3eef3b7e': answered,
    '8a8acee272e64e500172ea216a791ecd': undecided,
    '8a8acee272e64e500172ea2f090c201d': undecided,
    '8a8acee272e64e500172ea39506220a4': answered,
    '8a8acee272e64e500172ea3db14520df': answered,
    '8a8acee2783f5323017843f0646d2bd7': { main: { iftermination: yes, sigopinion: 'existing' } },
  },
  choices: {
    bptype: { production: '生产改善', management: '管理改善' },
    bpfinetype: { saving: '节能降耗', efficiency: '效率提升' },
    applicabledep: Object.fromEntries(listed.map(factory => [factories[factory].option, names[factory]])),
    sigopinion: { existing: '已有同类实践', local: '仅在本厂实施' },
    ...scoreChoices,
  },
}
