import type { Sample } from '@gateway/sample'
import { keysOf } from '@/flow'
import { departments, isVerdict, notFeasible } from '../shared/packagingReview'
import { departmentNames, labelVerdictNames, remarkWords, verdictChoices } from '../shared/packagingReview.server'
import { fields, origins } from './fields'

const { trade, securities, legal, research, technical, quality } = departments

export const sample: Sample = {
  main: {
    title: '净味全效内墙乳胶漆18L桶身设计评审',
    reason: '新包装设计稿已定稿，请各部门会签后制版。',
    productname: '净味全效内墙乳胶漆',
    lclx: Object.values(origins),
    hqbmxz: [trade, securities, legal, research].join(),
  },
  layouts: {
    '8a8ad0944ca72d40014cb1e7c93b6c87': { main: { legalrisk: '', flfxqt: '' } },
    '8a8ad0944ca72d40014cb1e679b96c39': { main: { econtrol: '', zywqt: '' } },
    '8a8ad0944cca5e8c014cd00529646a2f': { main: { zqbsh: '', qtzqb: '' } },
    '8a8ad0944ca72d40014cb1eca5016cd5': { main: { hqbmxz: [legal, technical].join() } },
    '8a8ad0944ca72d40014cb1f1051f6d23': { main: { hqbmxz: [legal, quality].join() } },
    '8a8acee27393b36401739467bab426af': { main: { hqbmxz: [technical, quality].join() } },
    '8a8acee27f53b720017f6392924736df': { main: { hqbmxz: quality, securityidentity: '', aqbzqt: '' } },
  },
  refused: { '8a8ad0944ca72d40014cb1e7c93b6c87': { main: { legalrisk: notFeasible, flfxqt: '“零甲醛”属绝对化用语' } } },
  choices: {
    ...verdictChoices(keysOf(fields).filter(key => key !== 'lclx' && isVerdict(fields[key]))),
    hqbmxz: departmentNames,
    lclx: { [origins.numbered]: '包装改版', [origins.chosen]: '新品包装' },
    flonumbro: { wallPaint: '净味全效内墙乳胶漆设计需求单' },
  },
  words: remarkWords,
  others: { selectitem: Object.entries(labelVerdictNames).map(([id, objname]) => ({ typeid: 'labelVerdicts', id, objname })) },
}
