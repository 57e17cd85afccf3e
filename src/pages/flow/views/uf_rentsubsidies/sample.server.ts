import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { rentaddress: '洪山区珞瑜路88号3栋602', amount: 1200, reason: '派驻武汉办事处，当地无宿舍' },
  choices: {
    ygtype: { '8a8ad02047ba48ad0147c2fa46d11af9': '驻外员工', headquarters: '总部员工' },
    rentprovince: { hubei: '湖北省' },
    rentcity: { wuhan: '武汉市' },
    citytype: { 'provincial-capital': '省会城市' },
  },
}
