import { cascade, defineForm, field, type PageOf } from '@/flow'
import { lists } from '../shared/ids'

export const purposes = {
  samples: '8a8acea860905fb70160a68697ce066f',
  supporting: '8a8acea860905fb70160a68697ce0671',
  community: '8a8acea860905fb70160a68697cf0676',
}
const proofs = {
  [purposes.samples]: '附样品使用报告，或样品交付照片',
  [purposes.supporting]: '配套物料的使用照片（使用SFA拍照）',
  [purposes.community]: '小区推广活动现场图片及物料使用情况',
}

const request = defineForm('uf_goodsreq', {
  purpose: field.select('用途'),
  addprovince: field.select('省份', lists.regions),
  addcity: field.select('城市', lists.regions),
  appendCfg: field.longText('需附材料', { saved: false }),
}).outline({ goodsname: field.text('领用物品'), amount: field.money('金额') })

function tellProof({ formData, show }: PageOf<typeof request>) {
  formData.appendCfg = proofs[formData.purpose] ?? ''
  show('appendCfg', !!formData.appendCfg)
}

/** Asks for samples or promotion materials, whose use is to be proved afterwards. */
export default request.workflow('8a8acea860905fb70160a699969506a7', '物料及样品领用申请', {
  '*': { hide: ['appendCfg'] },
  '8a8acea860905fb70160ac8ee39e0e93': {
    edit: ['addprovince', 'addcity'],
    watchers: { addprovince: cascade('addprovince', ['addcity']) },
  },
  '8a8acea860905fb70160ac8f82170eb6': {},
  '8a8ad0de622e339f01625086dc585965': { doAfterGetData: tellProof },
  '8a8ad0f864ee74eb0164ee84a4f84eff': { doAfterGetData: tellProof },
  '8a8ad0de622e339f016250571ccf2e41': { doAfterGetData: tellProof },
})
