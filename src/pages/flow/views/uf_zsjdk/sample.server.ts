import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { shuom: '<p>外墙施工已完成60%，经监理确认，申请支付第二期进度款180,000元。</p>' } }
