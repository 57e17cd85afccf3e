import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { xmname: '仿石漆施工工艺教学片', spxffate: inDays(30), spys: 25000, tfqd: '视频号、门店展示屏' },
  choices: { xmlevel: { 'grade-a': 'A级', 'grade-b': 'B级' }, sptype: { 'teaching-video': '施工教学', 'brand-video': '品牌宣传' } },
}
