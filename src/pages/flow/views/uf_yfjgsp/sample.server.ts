import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { biaoti: '上海至南京整车运价调整', fees: 36_000, neirong: '<p>因油价上涨，整车运价由每吨 120 元调整为 128 元，下月起执行。</p>' },
  words: { 审批类型: ['运价调整'], 工厂: ['上海工厂'] },
}
