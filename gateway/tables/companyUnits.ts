/** What a unit is: the rules that look for a post's department tell units apart by it. */
export const unitTypes = {
  company: '402880c0197ea0b301197ea688870003',
  centre: '8a8ad0a038d53d3a0138d53eb75b0005',
  department: '4028804d2083a7ed012083ebb988005b',
  section: '8a8ad0a038fb30300138ffbe1acd000a',
}

export interface Unit {
  name: string
  /** How many work right in the unit, beside its head. */
  staff: number
  posts: string[]
  units: Unit[]
}
const unit = (name: string, staff: number, posts: string[], ...units: Unit[]): Unit => ({ name, staff, posts, units })

const assistants = ['总监助理', '运营专员', '项目经理']
const sellers = ['业务代表', '渠道专员', '业务代表', '技术服务工程师']
const engineers = ['配方工程师', '应用工程师', '实验员']
const workers = ['操作工', '班组长', '操作工', '工艺员', '操作工']
const keepers = ['设备工程师', '维修工', '仓管员']
const testers = ['质检员', '质量工程师']

const region = (name: string, ...areas: string[]) =>
  unit(name, 3, ['大区内勤', '推广专员'], ...areas.map((area, n) => unit(area, 7 + (n % 3), sellers)))
const factory = (name: string) =>
  unit(
    name,
    2,
    ['安全主管', '文员'],
    unit('制漆车间', 14, workers),
    unit('灌装车间', 11, workers),
    unit('设备科', 5, keepers),
    unit('质检科', 5, testers),
  )

export const company = unit(
  '恒澜达',
  2,
  ['董事长助理', '行政秘书'],
  unit(
    '营销中心',
    3,
    assistants,
    region('华东大区', '上海办事处', '江苏省区', '浙江省区'),
    region('华南大区', '广东省区', '福建省区'),
    region('华北大区', '北京办事处', '山东省区'),
    region('西南大区', '四川省区', '重庆办事处'),
    unit('工程直销部', 8, ['工程业务经理', '投标专员', '工程业务代表']),
    unit('市场推广部', 6, ['品牌专员', '活动策划', '平面设计师']),
    unit('客户服务部', 9, ['客服专员', '调色师', '售后工程师']),
  ),
  unit('生产中心', 3, assistants, factory('上海工厂'), factory('成都工厂'), factory('广州工厂')),
  unit(
    '研发中心',
    2,
    assistants,
    unit('建筑涂料研究所', 9, engineers),
    unit('工业涂料研究所', 8, engineers),
    unit('检测中心', 6, ['检测工程师', '实验员']),
  ),
  unit(
    '供应链中心',
    2,
    assistants,
    unit('采购部', 7, ['采购工程师', '采购专员']),
    unit('计划部', 4, ['生产计划员', '物料计划员']),
    unit('物流部', 7, ['调度员', '运输专员', '仓储主管']),
  ),
  unit(
    '财务中心',
    2,
    assistants,
    unit('费用结算部', 14, ['费用会计', '应付会计', '结算专员']),
    unit('资金管理部', 5, ['出纳', '资金专员', '信用专员']),
    unit('会计核算部', 8, ['总账会计', '成本会计', '税务会计']),
  ),
  unit(
    '人力行政中心',
    1,
    assistants,
    unit('招聘培训部', 5, ['招聘专员', '培训讲师']),
    unit('薪酬绩效部', 5, ['薪酬专员', '绩效专员']),
    unit('行政部', 6, ['行政专员', '前台', '司机']),
  ),
  unit(
    '信息中心',
    1,
    assistants,
    unit('应用开发部', 8, ['开发工程师', '产品经理', '测试工程师']),
    unit('运维支持部', 5, ['运维工程师', '桌面支持']),
  ),
  unit('审计法务部', 5, ['审计专员', '法务专员']),
)
