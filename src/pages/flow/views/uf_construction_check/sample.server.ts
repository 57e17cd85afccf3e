import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { expression: '材料已进场并入库存放，1至3号楼外墙开始批刮腻子。' } }
