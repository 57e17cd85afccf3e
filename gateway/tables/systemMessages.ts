/** What the company's other systems have sent to everybody's phone. */
interface SystemMessage {
  /** Hours ago. */
  hours: number
  title: string
  content: string
  /**
   * What a tap does: 1 opens the system's page in the phone's browser, 2 the system with the user signed on, 3 its page in the app, 4 a page
   * of the app. Others only tell.
   */
  pushType?: 1 | 2 | 3 | 4
  /** A page of the app. */
  route?: string
}

const shipment = (hours: number, order: string, goods: string, place: string, state: string): SystemMessage => ({
  hours,
  title: `订单 ${order} ${state}`,
  content: `货物：${goods}\n收货地：${place}\n点击查看物流进度。`,
  pushType: 2,
})

/** By the key of the tool that stands for the system. */
export const systemMessages: Record<string, SystemMessage[]> = {
  order: [
    shipment(1, 'SO26-30418', '内墙乳胶漆 18L × 120 桶', '浙江杭州', '已发货'),
    shipment(7, 'SO26-30397', '外墙弹性底漆 20kg × 60 桶', '江苏苏州', '已签收'),
    shipment(26, 'SO26-30366', '环氧地坪面漆 25kg × 48 组', '四川成都', '已发货'),
    shipment(31, 'SO26-30351', '真石漆 25kg × 200 桶', '山东济南', '已签收'),
    shipment(52, 'SO26-30340', '木器清漆 5kg × 80 罐', '福建厦门', '已发货'),
    shipment(75, 'SO26-30312', '防水涂料 20kg × 96 桶', '广东佛山', '延迟到货'),
    shipment(99, 'SO26-30290', '柔性腻子 20kg × 300 袋', '重庆', '已签收'),
    shipment(123, 'SO26-30271', '艺术漆 5L × 36 桶', '上海', '已发货'),
    shipment(148, 'SO26-30244', '内墙底漆 18L × 90 桶', '北京', '已签收'),
    shipment(172, 'SO26-30236', '金属防锈漆 16kg × 72 桶', '浙江宁波', '已发货'),
    shipment(197, 'SO26-30198', '外墙罩面漆 20kg × 64 桶', '江苏南京', '已签收'),
    shipment(245, 'SO26-30160', '儿童房水性漆 5L × 150 桶', '四川绵阳', '已签收'),
  ],
  meeting: [
    {
      hours: 3,
      title: '会议室预订成功',
      content: '会议室：三楼 306\n时间：明天 14:00 至 15:30\n主题：月度费用分析\n请提前十分钟到场调试投影。',
      pushType: 2,
    },
    { hours: 78, title: '会议室设备检修', content: '二楼 201 会议室的视频设备正在检修，预计明天恢复。', pushType: 3 },
    { hours: 150, title: '会议取消', content: '原定今天 10:00 的预算沟通会取消，会议室已释放。' },
  ],
  BI: [
    {
      hours: 5,
      title: '销售日报已更新',
      content: '昨日发货 1,286 吨，环比增长 4.2%。\n本月累计完成 81.5%，华东、西南大区超过进度。',
      pushType: 2,
    },
    { hours: 29, title: '费用预算执行提醒', content: '本部门本月差旅费已使用预算的 86%，请合理安排。', pushType: 2 },
    { hours: 170, title: '周报：库存周转', content: '成品平均周转 23 天，较上周缩短 1 天。', pushType: 2 },
  ],
  exam: [
    {
      hours: 22,
      title: '您有一门必修课待完成',
      content: '课程：反商业贿赂与廉洁从业\n时长：35 分钟\n请在本月底前完成学习和考试。',
      pushType: 2,
    },
    { hours: 120, title: '考试成绩公布', content: '《信息安全基础》考试成绩：96 分，已通过。' },
    { hours: 290, title: '新课上线：读懂一张色卡', content: '跟着调色师认识色相、明度和彩度。\n学习指南在网页中查看。', pushType: 1 },
  ],
  ybyq: [
    {
      hours: 46,
      title: '样板制作完成',
      content: '申请编号：YB-2207\n颜色：暖灰 3 号、米白 1 号\n样板已寄往江苏省区，请注意查收。',
      pushType: 2,
    },
    { hours: 200, title: '样漆申请被退回', content: '申请编号：YQ-1184\n原因：缺少项目地址，请补充后重新提交。', pushType: 2 },
  ],
  mcontract: [
    {
      hours: 10,
      title: '合同即将到期',
      content: '《华东区域仓储服务合同》将在 30 天后到期，请确认是否续签。\n续签需要提交审批，可以在待办中查看进度。',
      pushType: 4,
      route: '/pages/flow/flowList?type=1',
    },
    { hours: 220, title: '合同归档完成', content: '《包装桶年度采购合同》已归档，可在合同系统中查阅。', pushType: 2 },
  ],
}

/** Contracts that wait for a signature, as the contract system tells the people who sign. */
export const signatures = [
  { hours: 4, content: '《包装桶采购补充协议》', requestcreator: '采购部' },
  { hours: 54, content: '《华东区域仓储服务合同》', requestcreator: '物流部' },
  { hours: 127, content: '《滨江花园二期外墙涂装合同》', requestcreator: '工程直销部' },
]
