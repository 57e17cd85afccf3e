import type { Sample } from '@gateway/sample'
import { personId } from '@gateway/tables/company'

const [handler, colleague] = [personId(2), personId(41)]
const handedOver = (flowno: string) => ({
  uf_workoutjjq_sub: [
    { jf: handler, flowno },
    { jf: colleague, flowno: 'CC20260215' },
  ],
})

export const sample: Sample = {
  main: { cuser: handler, reason: '赴成都工厂支援两周，手头事项交同事接办' },
  tables: handedOver('CC20260214'),
  layouts: { '8a8ad0de683181f201685ac84c573712': { tables: handedOver('') } },
}
