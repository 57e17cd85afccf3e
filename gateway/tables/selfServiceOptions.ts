/** An option: its name, or its id and name where pages know the id. */
type Option = string | [id: string, name: string]

export const factories = '8a8acee27332ef490173377b9cb45f7e'
export const modules = '8a8ad0945334e792015396d10a5a623f'
export const levels = 'humres.extselectitemfield8'
export const staffTypes = 'humres.extselectitemfield12'
export const places = '402881e90c1002f6010c1004db550005'

/** What the pages of the staff's own requests offer, by the id of the list. */
export const optionLists: Record<string, Option[]> = {
  '8a8acee27f53b720017fd9ac24d2649d': ['因公补卡', '忘记打卡', '考勤机故障'],
  '8a8ad0de6aaa361f016ad41ecf1108aa': ['总部办公楼', '上海工厂', '成都工厂', '广州工厂', '驻外办事处'],
  '8a8ad0f8634446dc01634c963711065c': ['上班卡', '下班卡', '上下班卡'],
  '8a8acee27eddc1e8017ee28807e30060': ['加班转调休', '加班计薪'],
  'leave.qjlx': ['事假', '病假', '年假', '调休', '婚假', '产假', '陪产假', '哺乳假', '丧假', '工伤假'],
  '8a8acee26ed39097016ed421132c078d': [['8a8acee26ed39097016ed42165bd078f', '人员进出'], '车辆进出'],
  '402881e90cba854b010cba9c4f56000b': ['男', '女'],
  '8a8ad094506969530150fece329447b9': ['身份证', '护照', '驾驶证'],
  '8a8ad09441fcc59e0141fdcbeb671960': ['商务洽谈', '参观考察', '面试', '送货', '施工维修'],
  '8a8acee2730a289d01730a3b1362011f': ['总部办公楼', '研发中心', '上海工厂', '成都工厂', '广州工厂'],
  '8a8ad0f8642a93d001642b4744ae3abe': ['同意', '不同意'],
  'goout.outtype': ['因公外出', ['8a8ad0a0390e4304013929043e67152e', '请假外出']],
  [factories]: ['上海工厂', '成都工厂', '广州工厂'],
  [modules]: ['消防安全', '设备设施', '现场环境'],
  '8a8ad0945334e7920153974e32c26480': ['合格', '不合格'],
  'airchange.tickettype': ['改签或退票', ['8a8acee27b90d6ee017b948137e076f7', '超折扣机票']],
  'airchange.passengertype': [['8a8acee27b90d6ee017b94826a6c76fc', '员工'], '外部人员'],
  [levels]: ['员工级', '经理级', '总监级'],
  [staffTypes]: ['职能人员', '营销人员'],
  '8a8acee27bed8fd6017bf161b6cb620f': ['工程直销部', '市场推广部', '客户服务部'],
  '8a8acee27bcb4450017bceefa75c3b53': ['工程涂装', '零售购漆', ['8a8acee27bcb4450017bcef05fe53b57', '旧房翻新'], '经销加盟'],
  '8a8acee278d35eea0178d454748b2f5a': ['亲友推荐', '客户转介绍', '本人自用'],
}

/** Cities by their provinces, with their administrative codes. */
export const cities: Record<string, Record<string, string>> = {
  北京市: { 北京市: '110100' },
  上海市: { 上海市: '310100' },
  江苏省: { 南京市: '320100', 苏州市: '320500', 徐州市: '320300' },
  浙江省: { 杭州市: '330100', 宁波市: '330200' },
  福建省: { 福州市: '350100', 莆田市: '350300' },
  山东省: { 济南市: '370100', 潍坊市: '370700' },
  广东省: { 广州市: '440100', 深圳市: '440300', 汕头市: '440500' },
  四川省: { 成都市: '510100', 绵阳市: '510700' },
}

/** What is checked in each module of a factory. */
export const points: Record<string, string[]> = {
  消防安全: ['溶剂库灭火器', '制漆车间消火栓', '成品库疏散通道'],
  设备设施: ['1号分散机', '灌装线急停开关', '空压机房'],
  现场环境: ['危废暂存间', '废气处理塔'],
}
