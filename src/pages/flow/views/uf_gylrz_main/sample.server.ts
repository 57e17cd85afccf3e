import { idFrom } from '@gateway/make/chance'
import { inDays, type Sample } from '@gateway/sample'
import { unitId } from '@gateway/tables/company'

const logistics = unitId(42)

export const sample: Sample = {
  main: { reason: '已通过面试和入职体检，申请办理入职', name: '孟凡超', post: idFrom('post', logistics, '调度员'), entrydate: inDays(7) },
}
