import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { reason: '员工家属重病住院，自付医疗费较高，家庭困难' },
  tables: { uf_safefund: [{ bzjyje: 8000, visitsituation: '分会已到医院探望，情况属实' }] },
  layouts: {
    '8a8ad0944c6e3427014c6eb67700113a': { tables: { uf_safefund: [30_000, 2000].map(bzjyje => ({ bzjyje, visitsituation: '' })) } },
  },
}
