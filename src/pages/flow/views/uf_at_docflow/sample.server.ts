import { attachments } from '@gateway/make/attachments'
import type { Sample } from '@gateway/sample'
import { documents } from '../shared/documents.server'

const replacing = '8a8ad0a039dd71b00139e6bd724a3a23'
const [photo, note] = attachments.map(({ id }) => id) as [string, string]

export const sample: Sample = {
  lookupsOnlyFill: true,
  main: {
    doccont: 'solventStorage',
    doccategory: replacing,
    docstate: '0',
    olddocname: '溶剂仓库管理规定',
    highlevel: '',
    reason: '按最新的消防要求修订',
    attach: '',
  },
  layouts: {
    '8a8ace5885955e7d0185956b784f0c89': {
      main: { doccont: 'colourStandard', doccategory: 'instructions', reason: '统一各工厂的调色方法' },
    },
    '8a8ad0a0390e430401392d5bf56729b6': { main: { docstate: '1' } },
  },
  choices: { doccont: documents, doccategory: { [replacing]: '制度修订', instructions: '作业指导书' } },
  others: {
    uf_docbase: [
      {
        id: 'solventStorage',
        content: `<h3>储存要求</h3><p>溶剂分类存放，库温不超过30℃，每日巡检两次。</p><p><img src="/${photo}/photo.png"></p>`,
      },
      // This one consists of its attachment.
      { id: 'colourStandard', content: '' },
    ],
    docattach: [
      { objid: 'solventStorage', attachid: note, attachtype: 1 },
      { objid: 'solventStorage', attachid: photo, attachtype: 3 },
      { objid: 'colourStandard', attachid: note, attachtype: 1 },
    ],
  },
}
