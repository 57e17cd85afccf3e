export const types = {
  quality: '8a8ad094581fd5b4015846b25e7b37c2',
  logistics: '8a8ad094581fd5b4015846b25e7b37c3',
  fleeingGoods: '8a8ad094581fd5b4015846b25e7b37c4',
  counterfeit: '8a8ad094581fd5b4015846b25e7b37c5',
  violation: '8a8ad094581fd5b4015846b25e7b37c6',
  service: '8a8ad094581fd5b4015846b25e7b37c7',
  other: '8a8ad094581fd5b4015846b25e7b37c8',
}

/** Its members are not to read what others said of a complaint. */
export const restrictedUnit = '8a8ad0a038d53d3a0138d585d3360056'

export const furnitureDivision = '402883253280f3db01328115741d0008'

export const exchanged = '8a8ad0944467879401447747ae3972ca'
export const supplierToBlame = '8a8ad0de62f7162f016325a1bd5f1297'
export const ownFault = '8a8ad020582cd89d015852988c2870be'
export const withChecklist = '8a8ad0de646394d601647e34841217c1'
/** Goods go back, damages are paid, or both. */
export const changeTypes = {
  goods: ['8a8acee280bc3a700180cabd8e062ff9', '8a8acee280bc3a700180cabd8e072ffa'],
  both: ['8a8acee280bc3a700180cabd8e072ffb', '8a8acee280bc3a700180cabd8e072ffc'],
  damages: ['8a8ad02058e3833f0158fb17c26b25f0'],
} as const
