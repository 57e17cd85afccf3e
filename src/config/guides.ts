import type { IconName } from './icons'

interface Mark {
  icon: IconName
  /** A selector of what it means: it stands on that, wherever it shows. */
  on: string
}
interface GuideStep {
  title: string
  text: string
  marks: Mark[]
  /** The words stand at the top: in the middle they would cover what they speak of. */
  high?: boolean
  /** The page that the step speaks of. */
  link?: { text: string; path: string }
}

/** What a page tells at its first use. */
export const guides: Record<string, GuideStep[]> = {
  seeIndexGuide: [
    {
      title: '想找什么，搜一下',
      text: '应用、公告、同事，都能在顶部的搜索框里找到。',
      marks: [{ icon: 'search', on: '.home-search .icon' }],
    },
    {
      title: '消息都在这里',
      text: '待办提醒、公司公告和其他系统的消息，点右上角的铃铛查看。',
      marks: [{ icon: 'bell', on: '.home-news .icon' }],
      link: { text: '查看消息', path: '/pages/news/news' },
    },
    {
      title: '把常用的放在首页',
      text: '点“添加常用”，挑选每天都会用到的应用。',
      marks: [{ icon: 'add', on: '.home-tools .van-swipe-item:first-child .pale' }],
      high: true,
      link: { text: '去添加', path: '/pages/index/addTool/addTool' },
    },
  ],
  seeAddToolGuide: [
    {
      title: '左右滑动看更多',
      text: '应用按类别分页，滑动或点分类都能切换。',
      marks: [{ icon: 'swipe', on: '.add-tool .van-tabs__wrap' }],
    },
    {
      title: '顺序由你定',
      text: '点右上方的“设置”，可以给常用应用排序。',
      marks: [{ icon: 'settings', on: '.add-tool > header button' }],
      link: { text: '去排序', path: '/pages/index/addTool/addToolSetting' },
    },
  ],
  seeSetTool: [
    {
      title: '拖一拖，换位置',
      text: '按住右侧的拖动条上下移动，点左侧的减号移除。改好后别忘了保存。',
      marks: [
        { icon: 'minus', on: '.drag-remove .icon' },
        { icon: 'drag', on: '.drag-handle .icon' },
      ],
    },
  ],
  seeMyGuide: [
    { title: '你的资料', text: '点头像卡片，查看和修改个人信息。', marks: [{ icon: 'person', on: '.own-card .avatar' }] },
    { title: '考勤和收藏', text: '出勤记录、收藏过的流程和公告都在这里。', marks: [{ icon: 'calendar', on: '.tool-list .icon' }] },
  ],
  seeAttenceGuide: [
    { title: '每月出勤一目了然', text: '这里是本月的出勤、请假和异常统计。', marks: [{ icon: 'chart', on: '.attence-totals b' }] },
    {
      title: '看某一天',
      text: '点日历上的日期，查看当天的打卡记录。',
      marks: [{ icon: 'calendar', on: '.month-calendar .van-calendar__day' }],
    },
  ],
}
