import type { Sample } from '@gateway/sample'
import { notebookLines } from '../shared/research.server'

export const sample: Sample = {
  main: {
    title: '内墙漆应用测试',
    proname: '净味抗甲醛内墙漆',
    testprograme1: '一底两面滚涂，记录流平、飞溅与遮盖情况',
    reason: '新配方上市前验证施工性能',
  },
  tables: { uf_labnotebooksub: notebookLines },
  layouts: { '8a8ad094471da04201471f61944824ae': { main: { producttype: '8a8ad094471da04201471dd99eca0338' } } },
  choices: {
    producttype: {
      '8a8ad09445abdf3b0145ac47613600c9': '乳胶漆',
      '8a8ad09445abdf3b0145d593395d4ae7': '木器漆',
      '8a8ad094471518e301471a5457bd1352': '胶粘剂',
      '8a8ad094473d732b0147584299f12bbc': '质感涂料',
      '8a8ad094471da04201471dd99eca0338': '其他',
    },
  },
}
