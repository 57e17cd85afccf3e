import type { Unit } from './companyUnits'

const surnames =
  '王李张刘陈杨赵黄周吴徐孙胡朱高林何郭马罗梁宋郑谢韩唐冯于董萧程曹袁邓许傅沈曾彭吕苏卢蒋蔡贾丁魏薛叶阎余潘杜戴夏钟汪田任姜范方'
const givenNames = {
  男: '伟 志强 建国 俊杰 宇航 明 海涛 浩然 文斌 家豪 立新 凯 国栋 子轩 振华 鹏飞 晓东 泽宇 永康 博文 勇 思远 嘉诚 启明 志远 天宇 少峰 德胜 瑞'.split(
    ' ',
  ),
  女: '芳 秀英 丽娜 静怡 雪梅 思琪 晓燕 欣悦 婷婷 玉兰 佳慧 梦洁 敏 雅琴 春花 诗涵 海燕 丹 若彤 慧敏 红霞 子涵 文静 美玲 佩珊 艳 可欣 淑珍 嘉怡'.split(
    ' ',
  ),
}

/** The n-th person's name: the lists' lengths share no factor, so that names repeat only after thousands. */
export function nameOf(n: number) {
  const gender = n % 5 < 2 ? '女' : '男'
  const given = givenNames[gender]
  return { objname: surnames[(n * 17) % surnames.length]! + given[(n * 11) % given.length]!, gender }
}

/** No operator has numbers that start so: a call made while trying the app reaches nobody. */
export const phoneOf = (n: number) => `154${String((n * 7_368_787 + 20_113_579) % 100_000_000).padStart(8, '0')}`

const heads: [ending: RegExp, post: string][] = [
  [/中心$/, '总监'],
  [/大区$/, '大区经理'],
  [/省区$/, '省区经理'],
  [/办事处$/, '办事处主任'],
  [/工厂$/, '厂长'],
  [/车间$/, '车间主任'],
  [/研究所$/, '所长'],
  [/科$/, '科长'],
]
export const headPost = ({ name }: Unit) => heads.find(([ending]) => ending.test(name))?.[1] ?? '经理'
