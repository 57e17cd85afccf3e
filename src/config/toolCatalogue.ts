/**
 * Lists the tools known by key, each with the looks to draw it and, for some, the page it opens.
 * `satisfies` checks the entries against `AppInfo` yet keeps their keys as literal types, so a
 * misspelt key given to `knownTool` in `tools.ts` does not compile. That function turns the
 * numeric `type` into the string `icontype` and spreads the other fields into a `ToolEntry`, so a
 * field added here arrives there too.
 */
export interface AppInfo {
  /** 1: a glyph; 2: a picture as small as one; 3: a picture that fills its place. */
  type: 1 | 2 | 3
  /**
   * A glyph's name for type 1, a picture's path for types 2 and 3. Both serve as keys of
   * `toolGlyphs`, which gives "add" for "icon-plus", so a new icon needs an entry there to get a
   * drawing.
   */
  icon: string
  name: string
  /**
   * A key of `toolColors`, such as "blue", not a CSS colour. The entries of type 3 have none.
   */
  color?: string
  /**
   * Not the last word: `defaultAppList` overwrites it for the four request lists, so `waitHandle`
   * leads to "/pages/flow/flowList?type=1" there.
   */
  path?: string
}

/** The tools that the app knows by their keys. Which of them a user has, and where they lead, the gateway decides. */
export const appInfoMap = {
  add: { type: 1, icon: 'icon-plus', name: '添加常用', color: 'grey' },
  offWork: { type: 1, icon: 'icon-qingjia', name: '请假申请', color: 'blue', path: '/pages/workArea/humanResources/leave' },
  rest: { type: 2, icon: '/static/tool-icon/tx.png', name: '调休', color: 'blue' },
  workOver: { type: 1, icon: 'icon-jiaban', name: '加班', color: 'yellow', path: '/pages/workArea/humanResources/workOvertime' },
  addCard: { type: 1, icon: 'icon-buqia', name: '补卡', color: 'purple', path: '/pages/workArea/humanResources/cardReplacement' },
  formTest: { type: 1, icon: 'icon-buqia', name: '表单案例', color: 'purple', path: '/pages/workArea/office/leaveWord1' },
  waitHandle: { type: 1, icon: 'icon-daiban2', name: '待办事项', color: 'red', path: '/pages/common/H5' },
  handled: { type: 1, icon: 'icon-yiban1', name: '已办事项', color: 'purple', path: '/pages/workArea/office/handled' },
  endHandle: { type: 1, icon: 'icon-yibanjie', name: '办结事项', color: 'yellow', path: '/pages/workArea/office/endHandle' },
  myFlow: { type: 1, icon: 'icon-liucheng1', name: '我的流程', color: 'green', path: '/pages/workArea/office/myFlow' },
  leaveWord: { type: 1, icon: 'icon-liuyan1', name: '内部留言', color: 'orange', path: '/pages/workArea/office/leaveWord' },
  schedule: {
    type: 2,
    icon: '/static/tool-icon/gzrc.png',
    name: '工作日程',
    color: 'yellow',
    path: '/pages/workArea/office/schedule/schedule',
  },
  wudao: { type: 1, icon: 'icon-dao', name: '悟道', color: 'green' },
  BI: { type: 2, icon: '/static/tool-icon/baobiao.png', name: 'BI报表', color: 'yellow' },
  order: { type: 1, icon: 'icon-order', name: '订单查询', color: 'red' },
  contract: { type: 1, icon: 'icon-hetong', name: '合同管理', color: 'blue' },
  meeting: { type: 1, icon: 'icon-huiyi', name: '会议室', color: 'red' },
  saveManage: { type: 1, icon: 'icon-yzm', name: '安全管理', color: 'red' },
  reservation: { type: 1, icon: 'icon-yuyue', name: '访客预约', color: 'blue' },
  reimbursement: { type: 2, icon: '/static/tool-icon/baoxiao.png', name: '报销管理', color: 'yellow' },
  invoice: { type: 2, icon: '/static/tool-icon/fapiao.png', name: '发票抬头', color: 'red' },
  qtz: { type: 3, icon: '/static/tool-icon/qtz_logo.png', name: '速居' },
  ybyq: { type: 1, icon: 'icon-youqi', name: '样板样漆', color: 'green' },
  tripApply: { type: 1, icon: 'icon-chucha', name: '出差申请', color: 'purple' },
  trade: { type: 1, icon: 'icon-tebietuijian-copy', name: '商旅平台', color: 'olive', path: '/pages/businessTrip/businessTrip' },
  assetInventory: { type: 3, icon: '/static/tool-icon/zcpd.png', name: '资产盘点', path: '/pages/businessTrip/businessTrip' },
  exam: { type: 2, icon: '/static/tool-icon/kaoshi.png', name: '百点考试', color: 'blue', path: '/pages/businessTrip/businessTrip' },
} satisfies Record<string, AppInfo>
