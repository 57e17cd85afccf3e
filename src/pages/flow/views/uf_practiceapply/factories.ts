import { type Choice, field, type Field, keysOf, type YesNo } from '@/flow'

export const factoryList = '8a8acee272e43c910172e47e12f0118e'

/** The factories and functions by the prefix of their fields: the layout at which each answers, and its option in `applicabledep`. */
export const factories = {
  pt: { layout: '8a8acee272e64e500172ea336c962058', option: '8a8acee272e43c910172e48155bc120b' },
  sc: { layout: '8a8acee2730218c4017302b795a32dfe', option: '8a8acee272e43c910172e48155bc120c' },
  ah: { layout: '8a8acee2730218c4017302c04eda2f7b', option: '8a8acee272e43c910172e48155bd120d' },
  hn: { layout: '8a8acee2730218c4017302c43e7e310b', option: '8a8acee272e43c910172e48155bd120e' },
  tj: { layout: '8a8acee2730218c4017302c8565031a8', option: '8a8acee272e43c910172e48155bd120f' },
  wl: { layout: '8a8acee273030724017303180194032e', option: '8a8acee272e43c910172e48155bd1213' },
  sb: { layout: '8a8acee2730307240173031cecd40504', option: '8a8acee272e43c910172e48155be1215' },
  pc: { layout: '8a8acee27303072401730325750f06d5', option: '8a8acee272e43c910172e48155be1218' },
  sx: { layout: '8a8acee2730307240173032a68520794', option: '8a8acee272e43c910172e48155be121a' },
  cg: { layout: '8a8acee2730307240173032878ef0740', option: '8a8acee272e43c910172e48155be1219' },
  jt: { layout: '8a8acee2730307240173032c29f40807', option: '8a8acee272e43c910172e48155bf121b' },
  hj: { layout: '8a8acee2730218c4017302d0b3a032ef', option: '8a8acee272e43c910172e48155bd1212' },
  zl: { layout: '8a8acee27303072401730323a88005b4', option: '8a8acee272e43c910172e48155be1217' },
  gy: { layout: '8a8acee2730307240173031abb3c0425', option: '8a8acee272e43c910172e48155be1214' },
  gc: { layout: '8a8acee27303072401730321d4a8057b', option: '8a8acee272e43c910172e48155be1216' },
  cw: { layout: '8a8acee2730307240173032e1f60087b', option: '8a8acee272e43c910172e48155bf121c' },
  hb: { layout: '8a8acee27573baa001757860a2b811c3', option: '8a8acee272e43c910172e48155bd1210' },
  fj: { layout: '8a8acee27573baa001757864bd241331', option: '8a8acee272e43c910172e48155bd1211' },
  dyhb: { layout: '8a8acee27573baa001757868adc014cd', option: '8a8acee27573baa001757842b63b0ade' },
  dyqy: { layout: '8a8acee27573baa00175786be5b4527f', option: '8a8acee27573baa001757842b63b0adf' },
  zgc: { layout: '8a8acee27573baa001757874365e1062', option: '8a8acee27573baa001757842b63b0ae0' },
  // These two cannot be chosen, so their answers show at their own nodes only.
  hbyc: { layout: '8a8acee27f01f17a017f05bf63b114f6', option: undefined },
  mgm: { layout: '8a8acee27f01f17a017f05e855e71967', option: undefined },
}
export type Factory = keyof typeof factories
export const prefixes = keysOf(factories)

/** A factory's answer: why it does not take the practice up, or who does it by when. */
export const groupOf = (factory: Factory) => [`${factory}apply`, `${factory}reason`, `${factory}person`, `${factory}date`] as const

type Groups = Record<`${Factory}apply`, YesNo> & Record<`${Factory}person`, Choice> & Record<`${Factory}${'reason' | 'date'}`, Field>
export const groups = Object.fromEntries(
  prefixes.flatMap(factory => [
    [`${factory}apply`, field.yesNo('是否适用', 'staff')],
    [`${factory}reason`, field.longText('不适用原因')],
    [`${factory}person`, field.person('负责人')],
    [`${factory}date`, field.date('计划完成日期')],
  ]),
) as Groups
