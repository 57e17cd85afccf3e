import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { begindate: inDays(10), remark: '已搬入公司宿舍' },
  choices: { relateflow: { 'rent-wuhan': '租房补贴申请-武汉办事处' } },
}
