import type { Sample } from '@gateway/sample'

const glue = { proname: '环保白乳胶', amount: 20, iffactory: '是' }

export const sample: Sample = {
  main: { title: '胶粘剂试用申请', factoryconfig: '', reason: '家具厂客户试用' },
  tables: { uf_adhesiveapply_sub: [glue, { proname: '水性拼板胶', amount: 10, iffactory: '否' }] },
  layouts: { 'one-way-flag': { tables: { uf_adhesiveapply_sub: [glue] } } },
}
