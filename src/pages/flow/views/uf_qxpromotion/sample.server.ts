import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { title: '防水涂料买赠方案提前失效', described: '<p>赠品已发完，方案自下月一日起失效，已下订单仍按原方案执行。</p>' },
  choices: { contactno: { 'waterproofing-gift': '防水涂料买十赠一方案' } },
}
