import type { Sample } from '@gateway/sample'

const buyer = { code: 'KH300736', name: '无锡太湖装饰材料有限公司' }

export const sample: Sample = {
  main: { ids: 'oem-order-putty', reason: '代工厂已备货，请确认送货信息' },
  others: {
    uf_oem_orderlist: [
      {
        requestid: 'oem-order-putty',
        saporderno: '1100582046',
        lastaddress: '无锡市滨湖区建筑西路58号',
        memo: '送货前一天电话联系，工地有叉车',
        soldname: buyer.name,
        soldno: buyer.code,
        custname: buyer.name,
        custid: buyer.code,
        receivertel: '15405107736',
      },
    ],
  },
}
