import type { Sample } from '@gateway/sample'

const typeid = '8a8ad0a03d240e14013d2480c08f0005'

/** The plan is new: its rows are added up when it is opened. */
const totals = Object.fromEntries(Array.from({ length: 13 }, (_, n) => [`total${n + 1}`, '']))

export const sample: Sample = {
  main: {
    ...totals,
    contractname: '滨江花园外墙涂料直销合同',
    bombig: 'outside-paints',
    bommiddle: 'elastic-paints',
    bomsmall: 'elastic-paints',
    reason: '按合同约定分解每月的供货计划',
  },
  tables: { uf_contract_quantize: [{ amount: 480000 }, { amount: 260000 }] },
  others: {
    selectitem: [
      { id: 'outside-paints', objname: '外墙涂料', typeid },
      { id: 'inside-paints', objname: '内墙涂料', typeid },
      { id: 'elastic-paints', objname: '弹性涂料', typeid, pid: 'outside-paints' },
      { id: 'stone-paints', objname: '真石漆', typeid, pid: 'outside-paints' },
      { id: 'latex-paints', objname: '工程乳胶漆', typeid, pid: 'inside-paints' },
    ],
  },
}
