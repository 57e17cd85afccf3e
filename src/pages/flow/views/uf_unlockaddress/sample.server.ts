import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { content: '该地址仍绑定在已完工的一期项目上，二期无法报货。' } }
