import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    jdcontent: '门岗登记来访车辆46辆，夜间巡逻4次。',
    othercontent: '协助消防演练疏导车辆。',
    gzzj: '北门照明不足，建议加装路灯。',
    checkresult: '巡逻记录缺一次签名，其余合格。',
    bhgxs: '1',
  },
  layouts: { '8a8ad0944fd5406a014fdde362c34e8f': { main: { checkresult: '', bhgxs: '' } } },
}
