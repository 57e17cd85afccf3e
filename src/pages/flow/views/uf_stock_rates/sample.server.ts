import type { Sample } from '@gateway/sample'
import { offers } from '.'
import { chosenBy, severalMaterials } from '../shared/offers.server'

const quotes = severalMaterials('price')
quotes.forEach(([columns], n) => (columns.subno = n + 1))
const byBuyer = chosenBy(offers, quotes, 'buyer')
const byHead = chosenBy(offers, quotes, 'buyer', 'head')
const byLeader = chosenBy(offers, quotes, 'buyer', 'head', 'leader')
const decided = chosenBy(offers, quotes, 'buyer', 'head', 'leader', 'final')

export const sample: Sample = {
  main: { reason: '内墙乳胶漆主要原料季度比价' },
  ...byBuyer,
  layouts: {
    '8a8ace588648afb00186496af2f513a4': byHead,
    '8a8ad09441f05c060141f7f7e5f1656c': byLeader,
    '8a8ad09441f05c060141f7fbd7f46667': byLeader,
    '8a8acee28021630201802692330d50fe': byHead,
    '8a8ad09441f05c060141f802005e67a3': decided,
    '8a8ad0a03e9df0f2013ea0e14c73367b': decided,
  },
  // The level has not chosen yet.
  refused: { '8a8ace588648afb00186496af2f513a4': byBuyer, '8a8ad09441f05c060141f7f7e5f1656c': byHead },
}
