import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '推荐一篇讲外墙涂料耐候性的文章，供技术和销售同事学习' } }
