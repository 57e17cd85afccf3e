import type { Sample } from '@gateway/sample'

const [signed, halfSigned] = ['FKSQ-0231', 'FKSQ-0232']

export const sample: Sample = {
  lookupsOnlyFill: { except: ['8a8ad0205af03e28015af37c8c8b3d80', '8a8ad0205a4fc31d015a8892792f0c1d'] },
  main: { flowno: signed, payer: '顾建国', pdffile: '', higherlevel2: '', reason: '货款由门店负责人代为支付' },
  layouts: {
    '8a8ad0205a4fc31d015a8892792f0c1d': {
      main: { flowno: 'FKSQ-0233', usertype: 'company', payer: '南京宏达建材有限公司', attch: '', reason: '货款由关联公司代为支付' },
    },
    '8a8ad0205a4fc31d015a87e3695d2466': { main: { flowno: halfSigned } },
    '8a8acee27b9657ea017b9ac483d46977': { main: { flowno: 'FKSQ-0234' } },
  },
  refused: { '8a8ad0205af03e28015af37c8c8b3d80': { main: { flowno: halfSigned } } },
  choices: { usertype: { '8a8ad0c360b022340160d9918acd4447': '个人', company: '企业' } },
  others: {
    electrsigninfo: [
      { htcano: signed, signid: 'QS-880231', isfinish: 1, signrtncode: '100000', persigncode: '100000', isdelete: 0 },
      { htcano: halfSigned, signid: 'QS-880232', isfinish: 0, signrtncode: '100000', persigncode: '', isdelete: 0 },
    ],
  },
}
