import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { title: '仓储系统数据库升级', reason: '月末出库高峰时扫码过账明显变慢。', yxysms: '周日停机两小时，期间各工厂无法扫码出入库。' },
  words: { 变更类别: ['系统升级', '配置变更', '数据变更'] },
}
