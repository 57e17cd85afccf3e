import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { ekorg: '1000', rebatelimt: '年采购量满500吨，按采购额的1%返利', rebatemoney: 86_000 } }
