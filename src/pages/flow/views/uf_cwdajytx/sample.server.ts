import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    erflowname: 'archive-reminder',
    content: '您借阅的凭证原件已到归还期限，请尽快归还财务档案室。',
    completestatus: '凭证已归还，核对无缺页。',
  },
  layouts: { '8a8acee27b9d9770017b9ef38f550201': { main: { completestatus: '' } } },
  others: { selectitem: [{ id: 'archive-reminder', objname: '财务档案借阅提醒', typeid: '8a8ad09446a2db9a0146b17bae044552' }] },
}
