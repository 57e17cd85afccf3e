/*
 * Turns the table of tools below into the shapes that the tool pages read. Rows are grouped by
 * category name; `toolCategories` turns each group into a category with full entries,
 * `editableTools` flattens those categories, and `firstTools` picks a starting set from the flat
 * list by `keyname`. `fixedTools` comes from the app's own `defaultAppList` instead, but gets its
 * ids in the same way. Everything is computed once on loading, in this order, so a new row in the
 * store reaches the categories and the flat list by itself.
 */
import { defaultAppList, type ToolCategory, type ToolEntry } from '../../src/config/tools'
import { idFrom } from '../make/chance'

/**
 * All six places are strings, so the compiler won't notice two that are swapped: the order has to
 * match the destructuring in `toolCategories`. `icon` holds either an icon's name or the path of a
 * picture under `/static/`.
 */
type Row = [keyname: string, name: string, icon: string, color: string, path: string, descript: string]
/**
 * These prefixes have no leading slash; `toolCategories` adds it to each path that isn't empty.
 */
const office = 'pages/workArea/office'
const staff = 'pages/workArea/humanResources'
const articles = 'pages/index/information/information'

/** What the tool store offers. A tool without a path belongs to another system of the company. */
const store: Record<string, Row[]> = {
  流程审批: [
    ['leaveWord', '内部留言', 'icon-liuyan1', 'orange', `${office}/leaveWord`, '知会、通知同事，不需要审批'],
    ['pzApprove', '旁站申请', 'roller', 'green', `${office}/pzApprove`, '为施工现场申请旁站服务'],
    ['electronicSignatrue', '电子签查询', 'sign', 'blue', `${office}/electronicSignatrue/typeSelect`, '查看合同的签署进度'],
    ['contractApprove', '合同审批', 'icon-hetong', 'purple', `${office}/contract/contract`, '审批合同系统转来的合同'],
    ['collection', '我的收藏', 'star', 'yellow', 'pages/my/collection/collection', '收藏过的流程和公告'],
  ],
  人事考勤: [
    ['offWork', '请假申请', 'icon-qingjia', 'blue', `${staff}/leave`, '事假、病假、年假等'],
    ['workOver', '加班', 'icon-jiaban', 'yellow', `${staff}/workOvertime`, '加班前提交申请'],
    ['addCard', '补卡', 'icon-buqia', 'purple', `${staff}/cardReplacement`, '漏打卡时补录'],
    ['attence', '我的考勤', 'calendar', 'green', 'pages/my/attence/attence', '每月出勤和打卡记录'],
  ],
  差旅财务: [
    ['trade', '商旅平台', 'icon-tebietuijian-copy', 'olive', 'pages/businessTrip/businessTrip', '订机票、酒店和用车'],
    ['verify', '差旅核销', 'handled', 'mauve', 'pages/businessTrip/verifyList', '核对商旅平台的账单'],
    [
      'reimbursement',
      '报销管理',
      '/static/tool-icon/baoxiao.png',
      'yellow',
      'pages/workArea/finance/reimbursement',
      '查询报销单和付款进度',
    ],
    ['invoice', '发票抬头', '/static/tool-icon/fapiao.png', 'red', 'pages/workArea/finance/invoiceTitle', '开票信息，扫码即用'],
  ],
  行政办公: [
    ['schedule', '工作日程', '/static/tool-icon/gzrc.png', 'yellow', `${office}/schedule/schedule`, '安排日程，了解同事的计划'],
    ['reservation', '访客预约', 'icon-yuyue', 'blue', 'pages/workArea/administrative/reservation', '为来访客人登记'],
    ['goout', '外出登记', 'exit', 'green', 'pages/workArea/administrative/goout', '工作时间外出前登记'],
    ['thingGoout', '物品放行', 'truck', 'orange', 'pages/workArea/administrative/thingGoout', '物品带出厂区的放行条'],
    ['saveManage', '安全管理', 'icon-yzm', 'red', `${office}/safetyManagement/safetyManagement`, '安全检查与整改'],
    ['handredInspect', '百点巡检', 'target', 'mauve', 'pages/workArea/administrative/handredInspect', '工厂巡检点的检查记录'],
    ['cloudChat', '蓝亭', 'coffee', 'green', 'pages/workArea/cloudChat/index', '预约导师，一对一聊一聊'],
    ['appStore', '应用商店', 'grid', 'purple', `${office}/appStore`, '公司的其他手机应用'],
  ],
  市场营销: [
    ['storeMap', '客户地图', 'map', 'blue', 'pages/workArea/CRMStore/index2', '客户、网点和商圈的分布'],
    ['nearby', '附近客户', 'pin', 'green', 'pages/workArea/CRMStore/index', '在地图上找身边的客户'],
    ['marketing', '全员营销', 'megaphone', 'orange', 'pages/workArea/marketing/businessTotalMarketing', '推荐业务线索'],
  ],
  公告资讯: [
    ['notice', '通知公告', 'bell', 'red', 'pages/news/noticeList', '公司通知和制度发布'],
    ['culture', '企业文化', 'palette', 'green', `${articles}?type=1&id=10401`, '云桥的人和故事'],
    ['latest', '最新资讯', 'document', 'blue', `${articles}?type=2&id=10402`, '公司近期要闻'],
    ['market', '市场战报', 'trend', 'orange', `${articles}?type=3&id=10403`, '一线传来的好消息'],
    ['report', '投诉举报', 'shield', 'purple', `${articles}?type=5&id=10405`, '举报渠道和处理办法'],
    ['messages', '消息中心', 'chat', 'mauve', 'pages/news/news', '待办、公告和其他系统的消息'],
  ],
  业务系统: [
    ['mcontract', '移动合同', 'icon-hetong2', 'blue', '', '合同系统的手机版'],
    ['BI', 'BI报表', '/static/tool-icon/baobiao.png', 'yellow', '', '销售、生产和费用报表'],
    ['order', '订单查询', 'icon-order', 'red', '', '订单、发货和物流进度'],
    ['ybyq', '样板样漆', 'icon-youqi', 'green', '', '申请和跟踪样板、样漆'],
    ['meeting', '会议室', 'icon-huiyi', 'mauve', '', '查看和预订会议室'],
    ['exam', '百点考试', '/static/tool-icon/kaoshi.png', 'purple', '', '在线学习和考试'],
  ],
  帮助设置: [
    ['guide', '使用指南', 'book', 'green', 'pages/workArea/guide/appGuide', '常用功能的图文说明'],
    ['edgeGuide', 'OA网页端', 'globe', 'mauve', 'pages/workArea/guide/edgeGuide', '在手机上打开电脑版办公门户'],
    ['FAQ', '常见问题', 'question', 'blue', 'pages/common/FAQ/FAQ', '登录、更新等问题的解答'],
    ['fontSize', '字体大小', 'text', 'orange', 'pages/my/set/setAppFontSize', '五档字号，看得更舒服'],
    ['loginDevice', '登录设备', 'mobile', 'purple', 'pages/my/accountsAndSecurity/loginDevice', '查看账号登录过的设备'],
    ['feedback', '意见反馈', 'pen', 'mauve', 'pages/my/set/feedback', '告诉我们哪里可以更好'],
  ],
}

/**
 * The id is derived from `keyname` alone, so renaming a tool or moving it to another category
 * keeps its id, while a changed `keyname` gives a new one. The entries are copied, which leaves
 * `defaultAppList` untouched.
 */
const withIds = (tools: ToolEntry[]) => tools.map(tool => ({ ...tool, id: idFrom('tool', tool.keyname) }))

/**
 * Categories and their tools keep the order in which the store lists them. An empty path stays
 * empty instead of becoming `/`, so a tool of another system can still be told by it;
 * `${staff}/leave` becomes `/pages/workArea/humanResources/leave`.
 */
export const toolCategories: ToolCategory[] = Object.entries(store).map(([name, rows]) => ({
  id: idFrom('tools', name),
  name,
  childList: withIds(
    rows.map(([keyname, toolName, icon, color, path, descript]) => ({
      name: toolName,
      keyname,
      descript,
      icon,
      icontype: '1',
      color,
      path: path && `/${path}`,
      level: '2',
    })),
  ),
}))

/** Every user has these, and can't change them. */
export const fixedTools = withIds(defaultAppList)
/**
 * Holds the same objects as the categories, not copies: a change to an entry here would show there
 * too.
 */
export const editableTools = toolCategories.flatMap(({ childList }) => childList)

/** What a new user starts with: pages of the app, and none of the systems that the stand-in only hints at. */
const first = ['offWork', 'reimbursement', 'trade', 'schedule', 'leaveWord', 'notice', 'contractApprove', 'pzApprove', 'collection', 'FAQ']
/**
 * The order is that of `first`, not of the store. A key that matches no tool drops out without
 * leaving a gap, and the next one moves up before the cut to seven. With all ten keys found, the
 * list ends at `contractApprove`, and `pzApprove`, `collection` and `FAQ` are left over.
 */
export const firstTools = first.flatMap(key => editableTools.filter(({ keyname }) => keyname === key)).slice(0, 7)
