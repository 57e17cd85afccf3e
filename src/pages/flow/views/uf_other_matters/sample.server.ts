import type { Sample } from '@gateway/sample'
import { lists } from '../shared/ids'

const place = (id: string, objname: string, above?: string) => ({
  id: `matter-${id}`,
  objname,
  pid: above ? `matter-${above}` : '',
  typeid: lists.areas,
})

export const sample: Sample = {
  main: {
    reason: '申请两个办事处共同承办经销商年会',
    cfblzh: 100,
    bigTitle: '经销商年会安排',
    tailnote: '费用以实际发生为准。',
    province: 'matter-hunan',
    city: 'matter-changsha',
    country: 'matter-liuyang',
    address: 'matter-liuyang',
  },
  refused: { 'split-ratio': { main: { cfblzh: 90 } } },
  others: {
    selectitem: [
      place('hunan', '湖南省'),
      place('changsha', '长沙市', 'hunan'),
      place('liuyang', '浏阳市', 'hunan'),
      place('hainan', '海南省'),
      place('haikou', '海口市', 'hainan'),
      place('chengmai', '澄迈县', 'hainan'),
    ],
  },
}
