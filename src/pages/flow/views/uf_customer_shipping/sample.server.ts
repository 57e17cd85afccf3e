import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    customer: '南京金陵建材有限公司',
    province: '江苏省',
    city: '南京市',
    country: '江宁区',
    address: '双龙大道118号',
    tranarea: '',
    tranareaname: '',
    reason: '客户启用新仓库，增加送货地址',
  },
  others: {
    Z_OSAP_GET_TZONE: [
      { land1: 'CN', zone1: 'Z320100', vtext: '江苏省南京市南京市' },
      { land1: 'CN', zone1: 'Z320115', vtext: '江苏省南京市江宁区' },
    ],
  },
}
