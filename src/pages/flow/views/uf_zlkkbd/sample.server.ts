import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    gysbh: 'pail-maker',
    gysmc: '常州立新包装制品有限公司',
    kklx: '包装桶焊缝渗漏',
    kkzje: 8400,
    flow: '',
    asofdate: '',
    content: '<p>客户退回渗漏产品28桶，经检验为桶身焊缝不良，按质量协议扣款。</p>',
  },
  choices: { gysbh: { 'pail-maker': '100305' } },
}
