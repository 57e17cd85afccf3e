import type { Sample } from '@gateway/sample'
import { rewards } from '.'

const projects = {
  'reward-riverside': '滨江花园二期外墙工程',
  'reward-flats': '高新区人才公寓项目',
  'reward-hospital': '城南医院改扩建工程',
  'reward-station': '火车东站站房涂装工程',
  'reward-park': '临港产业园厂房地坪工程',
}
const orders = Object.keys(projects).flatMap((project, n) =>
  [86_400 + 12_000 * n, 23_650.5].map((productamount, nth) => ({
    id: `${project}-order-${nth}-record`,
    requestid: `${project}-order-${nth}`,
    project,
    productamount,
    currentnode: '8a8ad0a03cec20d4013cec84b3c2001b',
  })),
)
const rewarded = { project: 'reward-school', rewardtype: rewards.service }

export const sample: Sample = {
  main: {
    project: Object.keys(projects),
    rewardtype: Object.values(rewards),
    productamount: 86_400,
    amount: 800,
    title: '工程项目技术服务奖励',
    reason: '全程驻场指导施工，项目一次验收合格。',
  },
  refused: { reward: { main: rewarded } },
  choices: {
    project: { ...projects, [rewarded.project]: '东湖学校翻新项目' },
    rewardtype: { [rewards.service]: '项目技术服务奖', [rewards.sampling]: '样板现场打样服务奖' },
  },
  others: {
    requestbase: [
      { id: 'school-reward', requestname: '技术服务奖励申请', isfinished: 1 },
      ...orders.map(({ requestid: id }) => ({ id, requestname: '工程订单', isfinished: 1 })),
    ],
    uf_order: orders,
    uf_serivce_reward: [{ id: 'school-reward-record', requestid: 'school-reward', ...rewarded }],
  },
}
