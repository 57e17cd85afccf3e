import { appraisal, type Node, nodes, type Page } from './fields'
import { carryOver, checkBmi, checkScores, fillLeft, settleResult, warnOfHighTotal, watchUfAssessChild } from './rules'

const column = (node: Node) => `uf_assess_child.${node}` as const
/** A node fills its own column; those of later nodes are left out. */
function scoring(node: Node, { open = [], opening = [] }: { open?: 'sjpg'[]; opening?: ((page: Page) => unknown)[] } = {}) {
  const addUp = watchUfAssessChild(node)
  return {
    edit: [column(node), ...open],
    hide: nodes.slice(nodes.indexOf(node) + 1).map(column),
    doAfterGetData: [addUp, ...opening],
    watchers: { ...carryOver(node), uf_assess_child: addUp },
  }
}

/** Five nodes in turn score how an employee lives the company's culture. */
export default appraisal.workflow('8a8acee2729d696f0172a26ffce13c6d', '文化考评', {
  '8a8acee272c165af0172c17984a20437': {
    ...scoring('sjpg'),
    submitBefore: [
      checkScores('sjpg', { total: 'sjzf', question: '该员工的文化考评评分偏高,请确认是否客观、合理?', bottomLine: 'below 90' }),
      settleResult,
    ],
  },
  '8a8acee272c501bf0172cb9a05fc5266': {
    ...scoring('glrpg', { open: ['sjpg'], opening: [checkBmi('glrpg')] }),
    submitBefore: [checkScores('glrpg', { total: 'glrzf', bottomLine: 'from 90' }), settleResult],
  },
  '8a8acee272c501bf0172cb9f8c4a5517': {
    ...scoring('sljpg'),
    submitBefore: [checkScores('sljpg', { total: 'sljzf', bottomLine: 'below 90' }), settleResult],
  },
  '8a8acee272c501bf0172cba39bf2566c': { ...scoring('rlpg'), submitBefore: fillLeft('rlpg') },
  '8a8acee27495c4d1017499a6ea0f602d': {
    ...scoring('rlfp', { open: ['sjpg'], opening: [warnOfHighTotal, checkBmi('rlfp')] }),
    submitBefore: [fillLeft('rlfp'), checkScores('rlfp', { total: 'rlzf', bottomLine: 'below 90' }), settleResult],
  },
  '8a8acee272b57a330172b7ab710c4a46': {},
  '8a8acee27dc6e179017dc7c1c9294af5': {},
})
