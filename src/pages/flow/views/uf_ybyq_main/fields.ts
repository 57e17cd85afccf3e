import { assumed, beside, defineForm, field, type PageOf } from '@/flow'
import { lists } from '../shared/ids'
import type * as lookups from './lookups.server'

/** The company type that an approver is to confirm or replace. */
export const typeToBeChosen = '8a8ad0945626a68f0156354e655c4971'
export const met = '8a8acee274af7ac80174af86282a082b'
export const notMet = '8a8acee274af7ac80174af86282a082c'

const sampleLine = assumed({ productname: field.text('产品名称'), quantity: field.number('数量') })

export const samples = defineForm('uf_ybyq_main', {
  spnum: field.text('单号'),
  ybstate: field.select('状态'),
  companytipe: field.select('公司类型', beside(typeToBeChosen)),
  sfjj: field.select('是否加急'),
  ifzj: field.yesNo('是否追加'),
  jjqk: field.longText('加急情况'),
  qtjjsm: field.longText('其他加急说明'),
  sfcl: field.yesNo('是否超量'),
  yjmoeny: field.money('预计金额'),
  ifcf: field.select('是否重复'),

  proname: field.record('项目名称'),
  xmbh: field.text('项目编号'),
  xmcs: field.text('项目次数'),
  company: field.record('公司名称'),
  dkhjl: field.person('大客户经理'),
  customerid: field.record('客户名称'),
  projectsupertype: field.select('项目类型'),
  prjarea: field.number('项目面积'),
  region: field.record('区域'),
  prjaddress: field.text('项目地址'),
  vipselected: field.record('战略客户'),
  isvip: field.select('是否战略客户'),
  ybsum: field.money('样板合计'),
  yqsum: field.money('样漆合计'),
  pricesum: field.money('总金额'),
  ifgettarg: field.yesNo('是否已有合作结果'),

  province: field.select('省份', lists.areas),
  citytype: field.select('城市', lists.areas),
  country2: field.select('区县', lists.areas),
  province2: field.select('第二地址省份', lists.areas),
  city2: field.select('第二地址城市', lists.areas),
  country: field.select('第二地址区县', lists.areas),

  xcdy: field.select('是否现场打样'),
  buttname: field.text('对接人'),
  buttphone: field.text('对接人电话'),
  technicalservicebigarea: field.select('技术服务大区'),
  fzr: field.person('负责人'),
  jfgcs: field.person('技服工程师'),
  hitsampleaddress: field.text('打样地址'),
  requirementtime: field.date('需求时间'),
  plancmpletedate: field.date('计划完成日期'),
  demandprofile: field.longText('需求概况'),

  tosmes: field.yesNo('是否转排单'),
  iscolorflag: field.yesNo('色号是否合规'),
  billgetdate: field.dateTime('接单时间'),
  realoutdate: field.dateTime('实际发出时间'),

  uf_sample_sub: field.table('样板明细', { ...sampleLine, ybprice: field.money('样板价格') }),
  uf_paint_sub: field.table('样漆明细', { ...sampleLine, yqprice: field.money('样漆价格') }),
  uf_tsyybyq: field.table('特殊样品明细', {
    code: field.text('产品代码'),
    sh: field.text('色号'),
    ztdm: field.text('中涂代码'),
    ztsh: field.text('中涂色号'),
    colorpeople: field.text('调色人'),
    cpsx: field.select('产品属性'),
    jcbz: field.select('检测标准'),
    ifjg: field.select('是否加严'),
    l: field.number('明度L'),
    tsr: field.number('太阳光反射比'),
    nir: field.number('近红外反射比'),
    isfhbz: field.select('是否符合标准', { [met]: '是', [notMet]: '否' }),
    /** What the verdict was given on. */
    judged: field.memo<string>(),
    beizhu: field.text('备注'),
  }),
  uf_pdxx: field.table('排单信息', assumed({ code: field.text('产品代码'), plandate: field.date('排单日期') })),
})
  .outline()
  .asks<typeof lookups>()
export type Page = PageOf<typeof samples>
