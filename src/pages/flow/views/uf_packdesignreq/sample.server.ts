import { inDays, type Sample } from '@gateway/sample'
import { batchQuantities, demandTypes, productLines, productPackaging, states } from './options'

const named = (ids: readonly string[], names: string) => Object.fromEntries(ids.map((id, n) => [id, names.split(' ')[n]!]))
const productTypes = Object.keys(productLines)
const brochure = '8a8ad0de6941b3b3016977ac42b66075'
const unplanned = { plandate: '', reminddate: '', finishattach: '' }
const unassigned = { ...unplanned, finalcycle: '', designer: '', receivedate: '', programstates: '' }

export const sample: Sample = {
  main: {
    title: '春季新品包装设计需求',
    reason: '两款新品计划春季上市，需设计桶身及外箱。',
    producttype: productTypes.slice(0, 2).join(),
    demandcycle: '',
    descycle: '22',
    finalcycle: '22',
    receivedate: inDays(-2),
    plandate: inDays(28),
    reminddate: inDays(19),
  },
  tables: {
    uf_desreq_sub01: [
      { pid0: '1', proname0: '净味全效内墙乳胶漆', engname0: 'Low-Odour Interior Paint', funcpoint0: '净味、防霉、耐擦洗' },
    ],
    uf_desreq_sub02: [{ pid1: '1', proname1: '水性木器清面漆', engname1: 'Waterborne Wood Varnish', funcpoint1: '快干、耐黄变' }],
    uf_desreq_sub03: [],
    uf_desreq_sub04: [],
    uf_desreq_sub05: [],
    uf_desreq_sub06: [],
    uf_desreq_sub07: [],
    uf_desreq_sub08: [],
    uf_desreq_sub11: [],
    uf_desreq_sub13: [],
    uf_desreq_sub18: [],
    uf_desreq_sub19: [],
  },
  layouts: {
    '8a8ad0de6589676d016589723b920572': { main: unassigned },
    '8a8ad0944602b91b01460801c1d42309': {
      main: {
        ...unassigned,
        title: '工程漆产品手册设计需求',
        reason: '经销商大会需要新版产品手册。',
        programsort: 'printedMatter',
        programsort2: brochure,
        demandtype: demandTypes[2],
        demandcycle: '5',
        descycle: '6',
      },
    },
    '8a8ad0944602b91b014608023e0923f4': { main: unplanned },
  },
  choices: {
    programsort: { [productPackaging]: '产品包装', printedMatter: '宣传物料' },
    programsort2: {
      '8a8ad0de6941b3b3016977abc79e606f': '新品包装',
      '8a8ad0de6941b3b3016977abc79e6070': '包装升级',
      '8a8ad0de6941b3b3016977abc79e6071': '定制包装',
      [brochure]: '产品手册',
      '8a8ad0de6941b3b3016977ac42b66076': '企业画册',
      '8a8ad0de6941b3b3016977acfee56079': '展示道具',
      '8a8ad0de6941b3b3016977acfee6607a': '色卡',
      '8a8ad0de6941b3b3016977acfee6607b': '样板册',
      '8a8ad0de6941b3b3016977adb26b607f': '海报',
      '8a8ad0de6941b3b3016977adb26b6080': '单页',
      '8a8ad0de6941b3b3016977adb26b6081': '折页',
      '8a8ad0de6941b3b3016977aea4646087': '标签',
      '8a8ad0de6941b3b3016977aed95c6089': '其他',
    },
    producttype: named(productTypes, '乳胶漆 木器漆 家具漆 工程漆 地坪漆 胶粘剂 防水涂料 辅材'),
    demandtype: named(demandTypes, '常规 加急 特急'),
    batchquantity: named(batchQuantities, '1-3款 4-6款 7-10款 10款以上'),
    programstates: { designing: '设计中', [states.drafted]: '初稿完成', [states.finished]: '已完稿' },
  },
  words: {
    销售渠道: ['专卖店', '工程', '电商'],
    语种: ['中英文', '中文'],
    定位: ['高端', '中端', '经济型'],
    竞品: ['同价位净味系列', '进口品牌环保系列'],
    包装规格: ['5L', '18L', '1L'],
    纸箱规格: ['4罐装', '6罐装', '12罐装'],
    标识: ['十环认证', '防伪码', '可回收标志'],
    物料名称: ['工程漆产品手册', '外墙涂装案例集', '内墙漆选色指南'],
    物料类型: ['骑马钉', '胶装', '精装'],
    规划P数: ['16P', '24P', '32P'],
    规格尺寸: ['210×285mm', '140×210mm'],
  },
}
