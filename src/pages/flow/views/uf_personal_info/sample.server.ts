import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '个人信息有变动', content: '学历更新为本科，现居住地址改为上海市闵行区' } }
