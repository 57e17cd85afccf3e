import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { ggbt: '关于水性涂料生产线投产的公告', nplrq: inDays(3), remark: '<p>公告稿已经审计法务部核对，拟于收市后披露。</p>' },
}
