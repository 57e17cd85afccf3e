import type { Sample } from '@gateway/sample'

const answers = { '8a8ad0f8682c7f36016835cb3ad51892': '是', 'furniture-no': '否' }

export const sample: Sample = {
  main: {
    title: '水性白面漆客户立项',
    proname: '水性单组份哑光白面漆',
    fcosumer: '佛山木语家具厂',
    xnyzf: '客户要求硬度达到2H，高于现有产品',
    reason: '客户的喷涂线改用水性漆',
  },
  layouts: { '8a8ad0f86913ed71016922393ba315e6': { main: { sfzskh: 'furniture-no', xnyz: 'furniture-no' } } },
  choices: { sfzskh: answers, xnyz: answers },
}
