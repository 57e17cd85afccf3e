import { inDays, type Sample } from '@gateway/sample'

const lines = (count: number) => ({
  uf_gylcpbzqh_sub: Array.from({ length: count }, () => ({ oldpackage: '马口铁桶', newpackage: '塑料桶' })),
})

export const sample: Sample = {
  main: { switchdate: inDays(30), reason: '旧版包装库存用完后切换为新版' },
  tables: lines(2),
  refused: { '8a8acee28184206a01818f64702b34fc': { tables: lines(6) } },
}
