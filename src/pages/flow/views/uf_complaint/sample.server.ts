import type { Sample, Values } from '@gateway/sample'
import { lists, projectDivisions } from '../shared/ids'
import { changeTypes, exchanged, furnitureDivision, ownFault, supplierToBlame, types, withChecklist } from './ids'
import { nodesByType } from './nodes'

const texts = {
  quality: '外墙涂料施工两周后局部起泡、发花，客户要求到场查看并给出处理方案。',
  logistics: '到货比约定晚四天，其中六桶底漆桶身变形渗漏，客户要求赔偿。',
  fleeingGoods: '本区建材市场出现外区批号的内墙漆，售价明显低于经销价。',
  counterfeit: '建材市场有店铺销售仿冒本公司包装的乳胶漆，防伪码无法查询。',
  violation: '业务代表私下向经销商承诺返利，至今未兑现。',
  service: '预约的调色服务两次改期且未提前通知，影响了客户开工。',
  other: '会员积分兑换的礼品一个月仍未寄出，客户希望尽快答复。',
}
const of = (type: keyof typeof types, main?: Values['main']) => ({
  main: { complainttype: types[type], complainttext: texts[type], ...main },
})

/** What a node is there to fill in arrives empty. */
const typed = Object.entries(nodesByType).flatMap(([type, nodes]) =>
  Object.entries<{ show?: unknown; edit?: readonly string[] }>(nodes).map(([layoutid, { edit = [] }]) => [
    layoutid,
    of(type as keyof typeof types, Object.fromEntries(edit.map(key => [key.replace('!', ''), '']))),
  ]),
)
const place = { chbysheng: 'complaint-jiangsu', chbyshi: 'complaint-suzhou', chbyxian: 'complaint-kunshan' }
const area = (id: string, objname: string, province?: string) => ({
  typeid: lists.regions,
  id: `complaint-${id}`,
  objname,
  pid: province ? `complaint-${province}` : '',
})
const products = [
  { product: '弹性外墙涂料', batchno: '240518A', quantity: 60 },
  { product: '抗碱封闭底漆', batchno: '240522C', quantity: 24 },
]
const yesOrNo = { yes: '是', no: '否' }

export const sample: Sample = {
  main: {
    ...of('quality').main,
    ...place,
    zlquestiondept: 'complaint-retail',
    zlcustomername: '宁波安居装饰工程有限公司',
    zltechnology: '一底两面，辊涂',
    zlenvironment: '气温12℃，连日阴雨，基层偏潮',
    zlfurniture: '苏州雅木家具厂',
    zlreparation: 2400,
    thhmoney: 8600,
    gysbm: 'V10238',
    costs: 2400,
    problemstate: '留样复检合格，现场取样已送检。',
    chbyfleecust: 'local',
    chfleecust: 'outside',
    chbyplace: '昆山市长江路建材市场',
    chpunishmoney: 5000,
    chbyfleeview: '要求收回货品并按规定处罚。',
    chfleeview: '系下级分销商擅自调货，愿意收回。',
    djsellingname: '城北建材市场鑫源涂料店',
    fwtitle: '上门调色服务多次改期',
  },
  tables: { uf_qualitycomp_sub: products, uf_fleeingcomp_sub: products },
  layouts: {
    ...Object.fromEntries(typed),
    '8a8ad020582cd89d0158681208b30594': of('violation'),
    '8a8ad094581fd5b401584d692495426c': of('fleeingGoods'),
    '8a8ad094581fd5b401584d65700941d2': of('fleeingGoods', { cpzllx: 'packaging' }),
    '8a8ad020582cd89d015852abd786384f': { main: { zlquestiondept: furnitureDivision, zlreparation: '' } },
    '8a8ad0de582cd17801586199c85d63a8': { main: { zlquestiondept: projectDivisions[0]!, sfdc: '', zlchangetype: '', zlreparation: '' } },
    '8a8ad0de582cd1780158617c2de15aa2': { main: { gysbm: '', costs: '', zldutydept: '' } },
    '8a8ad094581fd5b401585260806b6d26': { main: { thhmoney: '', zlreparation: '' } },
  },
  choices: {
    complainttype: {
      [types.quality]: '质量投诉',
      [types.logistics]: '物流投诉',
      [types.fleeingGoods]: '窜货投诉',
      [types.counterfeit]: '打假投诉',
      [types.violation]: '违规投诉',
      [types.service]: '服务投诉',
      [types.other]: '其他投诉',
    },
    qtappmantype: { dealer: '经销商', consumer: '消费者', staff: '内部员工' },
    isok: yesOrNo,
    sfdc: yesOrNo,
    zlisexchange: { [exchanged]: '是', no: '否' },
    zlchangetype: {
      [changeTypes.goods[0]]: '退货',
      [changeTypes.goods[1]]: '换货',
      [changeTypes.both[0]]: '退货并赔偿',
      [changeTypes.both[1]]: '换货并赔偿',
      [changeTypes.damages[0]]: '仅赔偿',
    },
    zlquestionreason: { [ownFault]: '产品原因', application: '施工原因', storage: '储存不当' },
    blame: { [supplierToBlame]: '供应商', factory: '工厂', customer: '客户' },
    cpzllx: { [withChecklist]: '产品性能', packaging: '包装破损' },
    chtype: { across: '跨省窜货', within: '省内窜货' },
    chbyfleecust: { local: '昆山宏达涂料经营部' },
    chfleecust: { outside: '慈溪恒美建材商行' },
  },
  words: {
    '^被窜货区域': ['华东大区'],
    '^窜货区域': ['华东大区'],
    '^被窜货部门': ['江苏省区'],
    '^窜货部门': ['浙江省区'],
    检查: ['正常', '异常'],
    订单号: ['SO24051803', 'SO24060211', 'SO24061527'],
  },
  others: {
    orgunit: [
      { id: 'complaint-retail', objname: '零售事业部' },
      { id: furnitureDivision, objname: '家具漆事业部' },
      { id: projectDivisions[0]!, objname: '工程事业部' },
    ],
    selectitem: [
      area('jiangsu', '江苏省'),
      area('zhejiang', '浙江省'),
      area('suzhou', '苏州市', 'jiangsu'),
      area('kunshan', '昆山市', 'jiangsu'),
      area('ningbo', '宁波市', 'zhejiang'),
      area('cixi', '慈溪市', 'zhejiang'),
    ],
  },
}
