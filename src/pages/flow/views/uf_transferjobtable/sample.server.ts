import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { edutime1: inDays(-36), edutime2: inDays(-32), assessdate: inDays(-1), reason: '由灌装车间转岗至制漆车间' },
  refused: {
    '8a8ad09447aec4a60148399b721c7f61': { main: { edutime2: inDays(-34) } },
    '8a8ad09447aec4a60148399c4d977f82': { main: { assessdate: inDays(-3) } },
  },
}
