import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { title: '调阅成品仓库装卸区录像', remark: '客户反映少收两桶面漆，需核对昨天下午的装车过程。', memo: '' },
  choices: {
    reviewtype: { 'footage-view': '现场查看', 'footage-copy': '拷贝' },
  },
}
