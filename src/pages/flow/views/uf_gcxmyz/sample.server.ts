import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { result: '项目属实，主体已封顶，外墙涂料尚未定标。', reason: '核实报备项目的现场情况' } }
