import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { constructionarea: '28000㎡', training: '向施工班组讲解保温板粘贴、锚固及高空作业安全要求。' } }
