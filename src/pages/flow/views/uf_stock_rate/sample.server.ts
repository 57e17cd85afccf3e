import type { Sample } from '@gateway/sample'
import { offers } from '.'
import { chosenBy, type SampleOffer } from '../shared/offers.server'

const quote = (suppname: string, price: number) => ({ suppname, price, dutyprice: price, selected: '' })
const quotes: SampleOffer[] = [
  [quote('攀西钛业有限公司', 16.8), 16.5, 16.2, { buyer: 'road' }],
  [quote('鲁北颜料有限公司', 17.1), 16.9, 16.6, {}],
  [quote('皖江钛白科技有限公司', 16.6), 16.4, 15.95, { head: 'sea', leader: 'sea', final: 'sea' }],
  [quote('金川化工有限公司', 17.4), 17.2, 16.85, {}],
  [quote('桂中钛业有限公司', 16.9), 16.7, 16.3, {}],
]
const byBuyer = chosenBy(offers, quotes, 'buyer')
const byHead = chosenBy(offers, quotes, 'buyer', 'head')
const decided = {
  main: { suppname: '皖江钛白科技有限公司', finalprice: 15.95, finalpricelb: '8a8ad09d3e181822013e3134f1f20307' },
  ...chosenBy(offers, quotes, 'buyer', 'head', 'leader', 'final'),
}

export const sample: Sample = {
  main: { rawname: '金红石型钛白粉', unit: '千克', suppname: '', finalprice: '', finalpricelb: '', reason: '二季度钛白粉集中采购比价' },
  ...byBuyer,
  layouts: {
    '8a8ad09441f05c060141f7aa9df2566e': byHead,
    '8a8ad09441f05c060141f7b4f1bf57cd': chosenBy(offers, quotes, 'buyer', 'head', 'leader'),
    '8a8ad09441f05c060141f7bb072e5922': chosenBy(offers, quotes, 'buyer', 'head', 'leader'),
    '8a8acee2802163020180270c9fab67f8': byHead,
    '8a8ad09441f05c060141f7c9c9615b85': decided,
    '8a8ad0a03ad4d348013ad5827ac30837': decided,
    '8a8ad0a03e9df0f2013ea0e3e82c36fa': decided,
  },
  // The level has not chosen yet.
  refused: { '8a8ad09441f05c060141f7aa9df2566e': byBuyer, '8a8ad09441f05c060141f7b4f1bf57cd': byHead },
}
