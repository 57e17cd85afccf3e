import type { Sample } from '@gateway/sample'
import { personId, unitId } from '@gateway/tables/company'

const [workshop, inspection] = [unitId(21), unitId(24)]
const inspector = personId(170)

export const sample: Sample = {
  main: {
    title: '色差仪调拨至质检科',
    yijiaobumen: workshop,
    jieshoubumen: inspection,
    jieshouren: inspector,
    assetnoname: '台式分光色差仪',
    yjhcfdd: '质检楼203室',
    cbzxname: '上海工厂质检科',
    shuoming: '配件齐全，已校准。',
  },
  choices: {
    yijiaoren: { 'asset-keeper': '林浩' },
    assetname2: { 'asset-colorimeter': 'ZC-20318 台式分光色差仪' },
    cbzx: { 'cost-quality': '1001203' },
    sfqrdb: { 'transfer-yes': '是', 'transfer-no': '否' },
  },
}
