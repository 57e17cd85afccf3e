import type { Sample } from '@gateway/sample'
import { approvalTypes } from '../shared/documents.server'

export const sample: Sample = {
  main: {
    biaoti: '借用样板间举办经销商培训',
    stations: '推广专员',
    neirong: '<p>下月举办艺术漆施工培训，申请借用上海工厂样板间两天，约四十人参加。</p>',
  },
  choices: { spsx: approvalTypes },
}
