import { leaveWorkflows } from '../../src/config/requests'
import { travelWorkflows } from '../../src/config/travel'

export interface Kind {
  name: string
  /** Where the app knows the workflow's id. */
  workflowid?: string
  /** What the portal shows of such a request: the label of each key. A key with `!` must be filled. */
  fields: Record<string, string>
}

const span = { 'begintime!': '开始时间', 'endtime!': '结束时间' }

/** The requests that the staff write outside the forms of the approvers. */
export const kinds = {
  punch: {
    name: '补卡申请',
    fields: {
      'bkrq!': '补卡日期',
      qdsj: '补卡时间',
      qtsj: '签退时间',
      'bktype!': '补卡原因',
      'bklx!': '补卡类型',
      'bkdd!': '补卡地点',
      'sy!': '事由',
    },
  },
  overtime: {
    name: '加班申请及核对',
    fields: {
      'workman!': '加班人',
      'ktart!': '加班类型',
      'beintime!': '开始时间',
      'endtime!': '结束时间',
      'jbsc1!': '时长（小时）',
      'jbmark!': '事由',
    },
  },
  leave: {
    name: '请假申请',
    workflowid: leaveWorkflows[0],
    fields: { 'qjlx!': '请假类型', ...span, 'qjss!': '时长（小时）', agent: '工作代理人', 'reason!': '事由', attach: '证明材料' },
  },
  visit: {
    name: '访客预约',
    fields: {
      'visitorname!': '访客',
      'visitmanunit!': '来访单位',
      'visitorphone!': '电话',
      'peoplenum!': '人数',
      carno: '车牌号',
      'indatebegintime!': '开始时间',
      'indateendtime!': '结束时间',
      'visitreason!': '来访事由',
      'staffname!': '被访人',
      'visitsite!': '拜访地点',
      meetingplace: '会客地点',
      remark: '备注',
    },
  },
  goOut: { name: '外出登记', fields: { 'outtype!': '外出类型', xgqjlc: '相关请假流程', ...span, 'place!': '地点', 'reason!': '事由' } },
  goods: {
    name: '物品放行',
    fields: {
      'goods!': '物品',
      'outdate!': '出厂日期',
      'carrier!': '携带人',
      carno: '车牌号',
      'destination!': '去向',
      'isreturn!': '是否返厂',
      'reason!': '原因',
      photo: '照片',
    },
  },
  inspection: {
    name: '百点巡检',
    fields: {
      'checktime!': '检查时间',
      'factory!': '工厂',
      'modelid!': '模块',
      department: '其他部门',
      'point!': '检点',
      responseMan: '责任人',
      'checkresult!': '检查结果',
      'checkPhoto!': '照片',
      remark: '备注',
    },
  },
  referral: {
    name: '全员营销',
    fields: {
      'ywcjbm!': '承接部门',
      'jsr!': '介绍人',
      jsrbm: '介绍人部门',
      'ywlx!': '业务类型',
      'txtype!': '营销类型',
      'customername!': '客户',
      'phone!': '联系电话',
      'ywszsf!': '省份',
      'city!': '城市',
      'adress!': '地址',
      'ywjj!': '业务简介',
      area: '所属区域',
      'jilu!': '介绍记录',
    },
  },
  ticket: {
    name: '机票变更申请',
    workflowid: travelWorkflows.uf_airchange,
    fields: {
      'tickettype!': '机票类型',
      discount: '标准折扣',
      applydiscount: '申请折扣',
      'passengertype!': '乘坐人类型',
      airman: '乘坐人',
      outsideman: '外部乘坐人',
      'airdate!': '乘机日期',
      'route!': '航程',
      relationflow: '出差申请',
      associatedprocess: '探亲假申请',
      'reason!': '变更原因',
    },
  },
  room: {
    name: '合住申请',
    workflowid: travelWorkflows.uf_parties,
    fields: {
      'tocities!': '出差城市',
      creatormoney: '本人住宿标准',
      'partor!': '合住人',
      partormoney: '合住人住宿标准',
      'begindate!': '入住日期',
      'enddate!': '离店日期',
      relationflow: '出差申请',
      remark: '备注',
    },
  },
  talk: { name: '蓝亭预约', fields: { 'yydx!': '预约对象', 'yyrq!': '预约日期', 'yysj!': '预约时间', 'xzxl!': '校招序列' } },
  // These are written on the computer.
  trip: { name: '出差申请单', workflowid: travelWorkflows.uf_kq_xccsqd, fields: { city: '目的地', ...span, reason: '出差事由' } },
  homeVisit: { name: '探亲假申请', workflowid: travelWorkflows.uf_visitrelative, fields: { city: '探亲地点', ...span } },
  claim: { name: '费用报销', fields: { flowno: '报销单号', paymoney: '报销金额', reason: '费用说明' } },
} satisfies Record<string, Kind>
export type KindName = keyof typeof kinds
