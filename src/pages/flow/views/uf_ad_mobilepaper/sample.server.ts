import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    title: '工厂检修期间发货安排通知',
    sendtime: `${inDays(2)} 09:30`,
    reason: '工厂年度检修，提醒经销商提前备货',
    sendarea: '全国签约经销商',
    content: '<p>尊敬的经销商：工厂下月初检修三天，期间暂停发货，请提前下单。</p>',
  },
  choices: {
    sendtype: { 'message-and-news': '短信及官网新闻' },
    dxlx: { 'business-notice': '业务通知' },
    gwxwdj: { 'ordinary-news': '普通新闻' },
  },
}
