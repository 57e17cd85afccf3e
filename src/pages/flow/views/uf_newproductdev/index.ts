import { otherThan, requireWhen, showWhen } from '@/flow'
import { areaEngineers, areaProject, companyEngineers } from '../shared/research'
import { development, hasCompetitor, ledByHeadquarters, simpleProject } from './fields'

const prices = [
  'uf_newproduct_inform.competname',
  'uf_newproduct_inform.compettype',
  'uf_newproduct_inform.factoryprice',
  'uf_newproduct_inform.retailprice',
] as const
const cost = 'uf_newproduct_inform.competcost'
const index = 'uf_newprod_indicato.competindex'
const competitors = [...prices, cost, index] as const
const testReports = ['yfgcs', 'yfjcbg', 'zggcs', 'zgjcbg', 'yybgcs', 'yyjcbg'] as const
const companySide = [...companyEngineers, 'zrflag', 'jsflag'] as const

/** These show while a competitor's product is declared. */
const changeType = <K extends string>(keys: readonly K[]) => showWhen('competpro', hasCompetitor, keys)
const watchCompetpro = changeType(prices)
/** These show unless the project is a simple one. */
const lxlx = <K extends string>(keys: readonly K[]) => showWhen('projectpe', otherThan(simpleProject), keys)

const engineers = ['areaflag', ...areaEngineers, ...companySide] as const
/** Most nodes have nothing to do with the engineers, and have the competitors' cost in their rows only. */
const usual = { hide: [...engineers, 'competcost'] } as const
const withoutCost = { hide: [...usual.hide, cost] } as const
const reading = { ...usual, doAfterGetData: changeType(competitors) }

/** Proposes a new product, sets it against the competitors' and names who develops it. */
export default development
  .workflow('8a8ad0944cfa0713014d21e80bc55a9b', '新产品开发')
  .workflow('8a8ad0944d22ca9f014d26bbdb1577d1', '新产品开发')
  .workflow('8a8acee271b4cf1c0171b54973c31862', '新产品开发')
  .workflow('8a8acee27d2297d3017d22c983c00562', '新产品开发')
  .layouts({
    '8a8ad0944d22ca9f014d2360a5325845': {
      ...withoutCost,
      edit: ['competpro'],
      watchers: { competpro: watchCompetpro },
    },
    '8a8ad0944e3db7f6014e3f88e9aa4f47': { ...withoutCost, watchers: { competpro: changeType(prices) } },
    // Here the cost may stand in the request itself.
    '8a8ad0944d22ca9f014d2361013c587d': { hide: engineers, watchers: { competpro: changeType([...competitors, 'competcost']) } },
    '8a8acee277d96a3b0177ecd4dc170c67': { ...usual, watchers: { competpro: changeType([...testReports, index]) } },
    '8a8ad0944e3db7f6014e3f87ad714e15': {
      ...usual,
      watchers: {
        projectpe: lxlx(['cpjl', 'cpjlbm', 'cpjlbm2', 'kxxbg', ...testReports]),
        competpro: changeType([...competitors, ...testReports]),
      },
    },
    '8a8ad0944e3db7f6014e3f8887e34ee1': { ...usual, watchers: { projectpe: lxlx(['cpjl', 'cpjlbm', 'kxxbg', ...testReports]) } },
    '8a8ad0944d22ca9f014d26cef2e67b9f': {
      hide: ['competcost'],
      doAfterGetData: [changeType(competitors), showWhen('areaflag', areaProject, areaEngineers, companySide)],
    },
    '8a8acee2786c03ee01787bd268956e22': {
      ...usual,
      edit: ['zbzrgcs'],
      doAfterGetData: [changeType(competitors), requireWhen('lxtype', ledByHeadquarters, 'zbzrgcs')],
    },
    '8a8ad0944e3db7f6014e3f87d57b4e48': {
      ...usual,
      edit: ['projectbase1'],
      submitBefore: ({ keep, edit }) => keep(() => edit('projectbase1', false)),
    },
    '8a8ad0944d22ca9f014d26d009197c19': reading,
    '8a8acee271b4cf1c0171b5890fa91828': reading,
    '8a8acee271b4cf1c0171b58b7d9518f2': reading,
    '8a8acee277d96a3b0177ed1649592036': reading,
    '8a8acee277d96a3b0177f5ff931d423e': reading,
    '8a8acee277d96a3b0177f6107c6947e7': reading,
    '8a8acee277d96a3b0177f611c3e34852': reading,
    '8a8acee2786c03ee01786d48927f3776': reading,
    '8a8acee2786c03ee01786dda870f54b8': reading,
    '8a8acee2786c03ee01787bbab1a45e75': reading,
    '8a8acee2786c03ee01787bc7b894624f': reading,
    '8a8acee27d265495017d26adb88a15a6': reading,
    '8a8acee27d265495017d26cbd576215c': reading,
    '8a8acee27d274afc017d2b99475f1bd6': reading,
    '8a8acee27d274afc017d2b9ad76a1c14': reading,
    '8a8ad0944e3db7f6014e3f8773664de2': reading,
    '8a8ad0944e3db7f6014e3f880e7d4e7b': reading,
    '8a8ad0944e3db7f6014e3f88479e4eae': reading,
    '8a8ad0944e3db7f6014e3f88c23d4f14': reading,
    '8a8ad0944e3db7f6014e3f898d3d4fad': reading,
    '8a8ad0944e3db7f6014e3f89cc794fe0': reading,
    '8a8ad0944e3db7f6014e3f8a051d5013': reading,
    '8a8ad0944e3db7f6014e3f8a71255046': reading,
    '8a8ad0944e3db7f6014e3f8add3d50ac': reading,
  })
