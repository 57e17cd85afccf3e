import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  tables: {
    uf_proabn_zib: [
      { exctype: 'breakdown', description: '灌装机计量泵故障，停线抢修', joinnum: 6, abnhours: 15 },
      { exctype: 'no-material', description: '包装桶未按时到货，停工待料', joinnum: 4, abnhours: 8 },
    ],
  },
  choices: { 'uf_proabn_zib.exctype': { breakdown: '设备故障', 'no-material': '停工待料' } },
}
