/*
 * Gives the sample request for boards and paint its values. `main` and `tables` hold the general
 * case, `layouts` adds main values for single nodes, and `refused` holds a case that the checks
 * before submission turn down. `choices` names the options of the select and record fields, while
 * `others` holds the rows that the lookups read. The parts are tied by shared keys: a `spnum` or
 * project given in `layouts` must also occur in `others`, or its lookup finds nothing.
 */
import { inDays, type Sample } from '@gateway/sample'
import { yesNoLists } from '@/flow'
import { anhuiAndJiangxi } from '../shared/areas.server'

const { yes, no } = yesNoLists.standard
/**
 * Must equal the constant of the same name in the rules. With another id `sfjj` would no longer
 * show `jjqk`, nor `xcdy` the fields of the site.
 */
const affirmed = '8a8ad09448964a7c01489c7e9525093f'
/**
 * The rules compare only with the affirmed id, so any other key can serve as the no.
 */
const answers = { 'sample-no': '否', [affirmed]: '是' }
const tinting = '8a8ad09448f76bc8014907a4f6290743'
const headOffice = '8a8acee2749128f6017494f0b1e84ce6'

/**
 * Has no `jcbz`, so `checkIsbz` gives no verdict until one is chosen. By the standard ending in
 * 484a this line meets its band from 80 (0.7 against 0.65, 0.83 against 0.8), while the second
 * line, at 65, fails with 0.48 against 0.5.
 */
const line = {
  code: 'FS-600',
  sh: 'N-2031',
  ztdm: 'ZT-200',
  ztsh: 'N-2030',
  colorpeople: '周敏',
  l: 82,
  tsr: 0.7,
  nir: 0.83,
  isfhbz: '',
  beizhu: '',
}

/**
 * With five days to make and two holidays, the days that count are -1, 0, 1, 4 and 5 from today,
 * and a Sunday among them moves the end to day 6. The refused case breaks both checks: a small
 * letter and an underscore in the colour, and scheduling without lines.
 */
export const sample: Sample = {
  lookupsOnlyFill: true,
  main: {
    title: '外墙样板样漆申请',
    reason: '甲方选样定色',
    ifzj: no,
    jjqk: '甲方本周五定样',
    qtjjsm: '请优先安排调色',
    sfcl: no,
    xmcs: '1',
    prjarea: 42000,
    prjaddress: '合肥市包河区庐州大道88号',
    vipselected: '',
    ybsum: 360,
    yqsum: 240,
    pricesum: 600,
    ifgettarg: no,
    province: 'anhui',
    citytype: 'hefei',
    country2: '',
    province2: '',
    city2: '',
    country: '',
    hitsampleaddress: '项目售楼处东侧外墙',
    demandprofile: '在售楼处外墙做两种颜色的样板墙',
    tosmes: no,
    iscolorflag: '',
    billgetdate: '',
    realoutdate: '',
  },
  tables: {
    uf_sample_sub: [{ productname: '反射隔热真石漆', quantity: 6, ybprice: 360 }],
    uf_paint_sub: [{ productname: '反射隔热面漆', quantity: 2, yqprice: 240 }],
    uf_tsyybyq: [line, { ...line, sh: 'G-5120', l: 65, tsr: 0.48, nir: 0.66 }],
    uf_pdxx: [{ code: 'FS-600', plandate: inDays(2) }],
  },
  layouts: {
    '8a8acee276b443fc0176b6bc5cb36739': { main: { spnum: 'YB20240518' } },
    '8a8acee27955823d01795968279f7712': { main: { proname: 'lost-project', sfcl: yes, yjmoeny: 600 } },
    '8a8ad09448f76bc8014907a7756207c2': { main: { sfjj: affirmed, companytipe: headOffice } },
    '8a8acee27f6289af017f6cd4daa55bba': { main: { ifzj: yes, companytipe: '8a8acee27553698a01755452c5fe6a76' } },
    '8a8ad0b965dc443a0165dc7c0d120276': { main: { xcdy: affirmed } },
  },
  refused: { [tinting]: { main: { tosmes: yes }, tables: { uf_tsyybyq: [{ ...line, sh: 'n_2031' }], uf_pdxx: [] } } },
  choices: {
    ybstate: { making: '制作中' },
    sfjj: answers,
    xcdy: answers,
    isvip: { 'sample-no': '否' },
    companytipe: {
      '8a8ad0945626a68f0156354e655c4971': '工程公司',
      [headOffice]: '总部市场',
      '8a8acee2749128f6017494f0b1e84ce7': '零售',
      '8a8acee2749128f6017494f0b1e84ce8': '电商',
      '8a8acee27553698a01755452c5fe6a75': '技术中心',
      '8a8acee27553698a01755452c5fe6a76': '展厅',
    },
    proname: { 'riverside-project': '合肥滨湖雅苑二期', 'lost-project': '芜湖江畔名邸' },
    projectsupertype: { housing: '住宅', 'public-building': '公建' },
    'uf_tsyybyq.cpsx': { reflective: '反射隔热' },
    'uf_tsyybyq.jcbz': {
      '8a8acee277aa23c10177c24c28da484a': '企业标准',
      '8a8acee277aa23c10177c24c28da4849': '地方标准',
      '8a8acee277aa23c10177c24c28da484b': '国家标准',
      '8a8acee277aa23c10177c24c28da484c': '行业标准',
    },
    'uf_tsyybyq.ifjg': { '8a8acee277d96a3b0177dcfa99d06a84': '否', '8a8acee277d96a3b0177dcfa99d06a83': '是' },
  },
  others: {
    V_UF_YBYQ_MAIN: [{ spnum: 'YB20240518', state: '制作中', signdate: inDays(-1), makedate: '5' }],
    uf_kq_jqwhzib: [{ zwzt: '8a8ad0a03a934a56013a9661ba200a70', ksrq: inDays(2), jsrq: inDays(3) }],
    uf_cooperate_failture: [{ requestid: 'lost-cooperation', project: 'lost-project' }],
    requestbase: [{ id: 'lost-cooperation', requestname: '项目合作结果确认', isfinished: 1 }],
    selectitem: anhuiAndJiangxi,
  },
}
