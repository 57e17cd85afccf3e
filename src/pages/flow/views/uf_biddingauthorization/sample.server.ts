import type { Sample } from '@gateway/sample'
import { issuers } from './issuers'

export const sample: Sample = {
  main: {
    project: '滨江花园二期外墙工程',
    customer: '宁波安居装饰工程有限公司',
    corporation: '钱语舟',
    note2: '<p>双方多年的合作，就滨江花园二期外墙工程，</p>',
    note3: '<p>现授权宁波安居装饰工程有限公司</p>',
    note5: '<p>本授权书自签发之日起三个月内有效。</p>',
    reason: '经销商参加外墙涂料招标，须提供厂家授权书',
  },
  layouts: {
    '8a8ad0944236d28a01423be5a9e80a61': {
      main: { flowno: 'SQ202400118', companyname1: '8a8ad0de62f7162f016323e9cb7303af', corporation: '', newsignettype: '' },
    },
  },
  refused: { '8a8ad0944236d28a01423be341070a37': { main: { flowno: 'SQ202400118' } } },
  choices: {
    companyname1: {
      '8a8ad0de62f7162f016323e9cb7303b0': '四川恒澜达涂料有限公司',
      '8a8ad0de62f7162f016323e9cb7303af': '福建恒澜达建筑材料有限公司',
      '8a8ad0de62f7162f016323e9cb7303ae': '恒澜达涂料股份有限公司',
    },
    newsignettype: Object.fromEntries(issuers.map(({ signing }) => [signing.newsignettype, signing.newsignettype_name])),
  },
  others: { v_uf_projectauthorization: { view: 'select requestid, flowno from uf_biddingauthorization' } },
}
