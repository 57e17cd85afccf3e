import { nameOf, phoneOf } from '../../tables/companyPeople'
import * as the from './names'
import { list, type Names } from './names'
import type { Story } from './story'

/** Names to choose from, of which a request keeps to one; or how a text is written, with a number of the field's own. */
export type Kind = Names | ((story: Story, n: number) => string)

const digits = (n: number, count: number) => String(n % 10 ** count).padStart(count, '0')
const code =
  (prefix: string): Kind =>
  ({ day, row = '', number }, n) =>
    // A request has one contract or order, and may have other numbers of any kind.
    `${prefix}${day.slice(0, 7).replace('-', '')}${digits(prefix === 'YQ' ? n : number(prefix, String(row)), 4)}`
const says =
  (...sentences: string[]) =>
  (story: Story) =>
    story.next(sentences)
const of = (owner: string) => new RegExp(`(${owner}).{0,3}(编[码号]|代码)`)

/**
 * What a label speaks of. Its last words say that best (供应商归属事业部), so the match that ends last holds,
 * and of those the first here. A form's sample puts its own `words` before these.
 */
// prettier-ignore
const words: [about: RegExp, Kind][] = [
  [/^(是否|有无|能否).*|.*(是否|与否).*/, the.yesOrNo],
  // Numbers and codes
  [of('供应商|收款方|承运商|厂商'), the.supplierCodes], [of('客户|经销商|门店|网点'), the.customerCodes], [of('产品|商品|成品'), the.productCodes],
  [of('物料|原料|材料'), the.materialCodes], [of('资产|设备'), the.assetCodes], [of('公司'), the.companyCodes], [/色号/, the.colourCodes],
  [/工号|(员工|人员)编[号码]|(登录|系统|域|OA|SAP)[账帐]号|用户名/i, ({ person }) => person.objno],
  [/[账帐]号|卡号|账户/, the.accounts], [/行号/, (_, n) => `1032900${digits(n, 5)}`],
  [/电话(号码)?|手机(号码?)?|联系方式|传真/, (_, n) => phoneOf(n)], [/邮箱(地址)?|邮件/, ({ person }) => `${person.objno}@henglanda.example`],
  [/身份证(号码?)?|证件号码?/, (_, n) => `31010119900101${digits(n, 3)}X`], [/税号|信用代码|识别号|执照号码?|登记证号|机构代码/, (_, n) => `91310115MA${digits(n, 8)}`],
  [/车牌(号码?)?|车辆|车号/, list('沪A·3K215 苏E·6M790 川A·2H468')], [/邮编/, list('201206 211100 510640')], [/版本号?/, list('V1.0 V1.2 V2.0')],
  [/网址|链接/, (_, n) => `https://www.henglanda.example/p/${digits(n, 4)}`], [/IP(地址)?/i, (_, n) => `10.8.${n % 20}.${2 + (n % 250)}`],
  [/发票号码?|发票代码/, (_, n) => digits(n, 8)], [/(快递|运|物流)单号/, (_, n) => `73${digits(n, 9)}`], [/批号|批次/, code('P')],
  [/(合同|协议)编?号/, code('HT')], [/(项目|工程|课题|WBS)编?[号码]/, code('XM')], [/订单([编单]?号)?|采购单号/, code('DD')], [/凭证(编?号)?|发票/, code('PZ')], [/汇票号?/, code('HP')],
  [/序号|行项目/, ({ row = 0 }) => String(row + 1)], [/单号|编号|编码|代码|号码?$|单$|itss/i, code('YQ')],
  [/年月|月份|期间|账期月/, ({ day }) => day.slice(0, 7)], [/年度|年份|^年$/, ({ day }) => day.slice(0, 4)], [/季度/, list('第一季度 第二季度 第三季度 第四季度')],
  // People and the company
  [/联系人|法人(代表)?|对接人|收[货件]人|担保人|店[长主]|老板|司机|[访顾]客|候选人|推荐人|家属|客户姓名/, (_, n) => nameOf(n % 997).objname],
  [/上级|领导|经理|主管|总监|负责人|审[核批]人|导师/, ({ person }) => person.managerName],
  [/收款(人|方|单位)|(?<![客用])户名|开户名称?|供应商|厂[商家]|施工队|第三方|承运[商人]?|服务商|乙方|(退款|对方)(单位|方|公司)/, the.suppliers],
  [/(施工|制作|外包|维修|合作)(单位|方|公司)/, list('宏达涂装工程有限公司 华川建设工程有限公司 锦程装饰工程有限公司')],
  [/姓名|人员|员工|大使|工程师|设计师|[人员者]$/, ({ person }) => person.objname],
  [/中心|一级部门|(?<!采购|分部)组织/, list('营销中心 生产中心 研发中心 供应链中心 财务中心 人力行政中心 信息中心')],
  [/岗位|职务|职位/, ({ person }) => person.post], [/部门|科室|班组|归口|采购组$|办公室$/, ({ person }) => person.unit],
  [/采购组织/, list('原料采购组织 包材采购组织 设备采购组织')], [/事业部/, list('建筑涂料事业部 工业涂料事业部 防水事业部')],
  [/车间|产线/, list('制漆车间 灌装车间')], [/仓库|库位/, list('成品一号仓 成品二号仓 原料仓')],
  [/快递公司|物流公司/, list('远景物流 安捷快运 通达速递')], [/保险公司/, list('安泰财产保险 华康人寿保险')], [/公司|抬头|主体/, the.companies],
  [/性别/, list('男 女')], [/学历/, list('本科 大专 硕士')], [/学位/, list('学士 硕士')], [/院校|学校/, list('华东理工大学 四川大学 华南理工大学')],
  [/专业/, list('高分子材料 应用化学 市场营销 会计学')], [/民族/, list('汉族 回族 壮族')], [/婚姻(状况)?|婚否/, list('已婚 未婚')], [/政治面貌/, list('群众 党员 团员')],
  [/职级|职等/, list('P3 P4 P5 M1')], [/序列/, list('营销序列 技术序列 生产序列 职能序列')], [/职称/, list('助理工程师 工程师 高级工程师')], [/关系/, list('配偶 父母 子女')],
  [/(请假|休假|假期|假)(类[型别]|别)/, list('年假 事假 病假 调休')], [/加班类[型别]/, list('工作日加班 休息日加班 节假日加班')], [/班次/, list('白班 中班 夜班')],
  [/(用工|员工|人员)(性质|类[型别]|形式)/, list('正式员工 劳务派遣 实习生')], [/招聘(渠道|方式)/, list('网络招聘 校园招聘 内部推荐')],
  [/离职(原因|类型)/, list('个人发展 家庭原因 合同到期')], [/课程|培训(内容|主题|项目)/, list('涂料基础知识 外墙施工工艺 门店销售技巧 安全生产法规')],
  // Customers and places
  [/甲方|业主|开发商|(建设|总包|招标)单位/, the.developers], [/门店|专卖店|网点|店铺|店名/, the.stores],
  [/客户|经销商|加盟商|分销商|(付款|购货|来访|往来|收货)(单位|方)|单位名称/, the.customers],
  [/(费用|预算|现金流|支出)项目?|科目|费用(类[型别]|名称)?/, list('差旅费 办公费 市场推广费 维修费 运输费')],
  [/(检测|检查|检验|考核|试验)项目?|指标/, list('耐擦洗性 对比率 干燥时间 黏度')], [/工程|项目|楼盘/, the.projects], [/课题/, list('外墙涂料耐沾污研究 水性木器漆快干体系 低气味乳液应用')],
  [/大区|区域|地区|片区/, the.regions], [/省区|分部(组织)?|办事处|营销部|经营部/, the.areas], [/省份?|籍贯/, the.provinces], [/区县|县|商圈/, the.districts],
  [/城市|市$|出发地|目的地|经营地|所在地|工作地点?|出差地点?/, the.cities], [/地址|地点|住址|场所|位置/, the.addresses], [/工厂|基地|分厂|厂区|产地/, the.factories],
  [/渠道/, list('零售 家装 工程 电商')], [/行业/, list('建材零售 装饰装修 房地产')], [/品牌/, list('恒澜达 澜达匠心 澜达防水')], [/媒体|广告(形式|类[型别])/, list('户外大牌 门头店招 车身广告 电梯海报')],
  [/活动(形式|类[型别])/, list('小区推广 油工会 开业促销')], [/部位/, list('外墙 内墙 地下车库 屋面')], [/工序|工艺/, list('基层处理 底漆施工 面漆施工')], [/基[层面]/, list('水泥砂浆 混凝土 旧涂层')],
  // Things
  [/产品(类[型别]|[大分]类|系列|线)|品类/, the.productKinds], [/(资产|设备)(类[型别]|分类)/, the.assetKinds], [/产品|(?<![物礼用])品名|货物|商品|成品|样[品漆板]/, the.products],
  [/原料|物料|材料|包材/, the.materials], [/设备|资产|仪器/, the.assets], [/物品|用品|礼品/, list('打印纸 工作服 色卡 防护手套')],
  [/规格|型号|包装/, the.sizes], [/^(计量|数量|基本)?单位/, the.units], [/单位/, the.customers], [/颜色/, the.colours],
  [/系统|软件/, list('办公系统 订单系统 财务系统 仓储系统')], [/模块/, list('财务 采购 销售 人事')], [/权限|角色/, list('查询 录入 审核')],
  [/印章(类[型别])?|用印类[型别]|公章/, list('公章 合同专用章 财务专用章')], [/证[照书件](类[型别])?/, list('营业执照 质量体系认证证书 安全生产许可证')],
  [/文件|资料|文档/, list('产品检测报告 授权委托书 施工方案')], [/会议室/, list('一号会议室 二号会议室 多功能厅')], [/酒店/, list('锦程商务酒店 滨河假日酒店')],
  [/交通(工具|方式)|出行方式/, list('高铁 飞机 汽车')], [/车型/, list('轿车 商务车 厢式货车')], [/(运输|发货|配送)方式/, list('整车运输 零担物流 客户自提')],
  // Money
  [/开户行|支行|开户银行/, the.branches], [/银行/, the.banks], [/币[种别]?/, list('人民币')], [/税率/, list('6%')], [/(发票|票据)(类型|种类)/, list('增值税专用发票 增值税普通发票')],
  [/(付款|支付|结算|回款|还款)(方式|形式)/, list('银行转账 承兑汇票')], [/付款条件|账期/, list('月结30天 月结60天 货到付款')], [/(付款|款项)(类[型别]|性质)/, list('货款 服务费 进度款')],
  [/对公|对私/, list('对公 对私')], [/(合同|协议)(类[型别]|性质)/, list('采购合同 销售合同 服务合同')], [/(项目|工程|直销)合同/, list('外墙涂料供货合同 外墙涂装施工合同')], [/合同|协议/, list('年度供货合同 仓储服务协议 设备维保合同 广告投放协议')],
  [/采购(方式|类[型别])/, list('询比价 招标 单一来源')],
  // Judgements
  [/(紧急|重要)(程度|性)|优先级/, list('一般 紧急 特急')], [/风险(等级|级别)|严重程度/, list('低 中 高')], [/密级/, list('内部 秘密 公开')], [/等级|级别|星级/, list('A级 B级 C级')],
  [/(隐患|事故|作业)类[型别]/, list('消防安全 用电安全 机械伤害')], [/(变更|申请|操作|调整)类[型别]/, list('新增 变更 注销')], [/状态|进度|阶段/, list('进行中 已完成 未开始')],
  [/结论|审批|评审/, list('同意 修改后同意')], [/结果|判定/, list('合格 基本合格')], [/满意度|评级|能力|态度|表现/, list('优秀 良好 一般')], [/周期|频[率次]/, list('每月 每季度 每年')],
  [/期限|年限/, list('一年 两年 三年')], [/来源/, list('客户推荐 市场走访 公开招标')], [/方式|途径|形式/, list('线上办理 现场办理 委托办理')], [/范围|对象|抄送|知会/, list('本部门 本中心 全公司')],
  [/类[型别]?|性质|分组|属性/, list('常规 专项 临时')], [/(流程|申请)$/, code('YQ')],
  // Prose
  [/标题/, ({ title }) => title], [/主题|议题|(?<!解决)事项|摘要|(活动|会议|需求|任务|流程|方案)名称/, story => story.next(story.topic.subjects)],
  [/(逾期|延期|延误|超期)(原因|说明)/, says('对方确认晚了一周，后续安排相应顺延。', '中途增加了两项内容，工作量超出原计划。')],
  [/原因|理由|必要性|概况|依据|事由|用途|目的|背景|内容|说明|描述|表述|需求|介绍|简介|详情/, story => story.next(story.topic.reasons)],
  [/备注|其[他它]|补充/, says('相关资料见附件。', '已与部门负责人当面沟通。', '如有疑问请联系{姓名}。', '如需补充材料请告知。', '请尽量在本周内办理。')],
  [/意见|阅签|批示|评价|评语|评估|反馈/, says('情况属实，资料齐全，同意办理。', '总体符合要求，细节请按制度完善。', '符合年度计划，建议按期推进。')],
  [/待解决事项|问题|隐患|现象|不足|风险|困难/, says('交接记录不够完整，个别数据需要复核。', '高峰时段人手偏紧，处理不够及时。', '部分标识已经磨损，需要更换。')],
  [/措施|方案|建议|对策|改进|计划|安排|要求/, says('指定专人跟进，每周通报一次进展。', '先小范围试行一个月，再全面推开。', '修订作业指引，月底前完成培训。')],
  [/目标|效果|效益|成果/, says('三个月内完成，处理时间缩短三成。', '全年业绩比去年提高 15%。')], [/职责|资格|经历|经验|条件/, says('三年以上相关工作经验，熟悉涂料行业。', '负责日常业务跟进和月度数据分析。')],
  [/已解决事项|情况|总结|记录|分析|进展|现状|经过/, says('各项工作按计划进行，未发现异常。', '上次提出的两项问题已处理完毕，并经复查确认。', '现场已核实，与申报内容一致。')],
]

/** For labels that say nothing that is known here. */
export const anyText = says('按计划执行', '已与相关部门确认', '资料齐全', '详见附件')
export const anyOptions = list('常规 重点 其他')

/** Finds in a table what a label speaks of. What stands in brackets counts only where the rest says nothing. */
export function finder<Found>(table: [about: RegExp, Found][]) {
  const patterns = table.map(([about, found]) => [new RegExp(`^.*(?:${about.source})`, about.flags), found] as const)
  const known = new Map<string, Found | undefined>()
  function search(text: string) {
    let best: { end: number; found?: Found } = { end: 0 }
    for (const [pattern, found] of patterns) {
      const end = pattern.exec(text)?.[0].length ?? 0
      if (end > best.end) best = { end, found }
    }
    return best.found
  }
  return (label: string): Found | undefined => {
    if (!known.has(label)) known.set(label, search(label.replace(/[(（].*|[\d:：?？]+$/, '')) ?? search(label))
    return known.get(label)
  }
}
export const commonKind = finder(words)
