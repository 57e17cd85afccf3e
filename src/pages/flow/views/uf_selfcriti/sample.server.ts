import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { higherlevel: 60, hdnf: inDays(0).slice(0, 4) },
  tables: {
    uf_selfcritisub: [
      { weakness: '走访经销商不够，对终端情况了解不深', step: '每月走访不少于六家门店并形成记录', jhwcjd: `${inDays(60)} 18:00` },
      { weakness: '对新员工的辅导不够及时', step: '每两周与新员工面谈一次', jhwcjd: `${inDays(90)} 18:00` },
    ],
  },
  choices: { hdlx: { 'first-half-year': '上半年', 'second-half-year': '下半年' } },
}
