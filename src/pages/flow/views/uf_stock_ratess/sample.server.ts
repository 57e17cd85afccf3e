import type { Sample } from '@gateway/sample'
import { offers } from '.'
import { chosenBy, severalMaterials } from '../shared/offers.server'

const quotes = severalMaterials('dutyprice')
for (const [columns] of quotes) columns.unit = '千克'
const byBuyer = chosenBy(offers, quotes, 'buyer')
const byHead = chosenBy(offers, quotes, 'buyer', 'head')
const decided = chosenBy(offers, quotes, 'buyer', 'head', 'leader', 'final')

export const sample: Sample = {
  main: { reason: '华东工厂原料年度比价' },
  ...chosenBy(offers, quotes, 'buyer', 'head', 'leader'),
  layouts: {
    '8a8ad0944107fdbb01410a6d7bfd4431': byBuyer,
    '8a8ad0944107fdbb01410a7845574565': byHead,
    '8a8ace588648afb0018649f729715580': byHead,
    '8a8acee2802163020180272cd9ce70ce': byHead,
    '8a8ad0944107fdbb01410a79cf814650': decided,
    '8a8ad0f84ef2c6bf014ef76553a7241b': decided,
  },
  // The level has not chosen yet.
  refused: { '8a8ace588648afb0018649f729715580': byBuyer, '8a8ad0944107fdbb01410a78afd84594': byHead },
}
