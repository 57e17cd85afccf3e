import type { IconName } from './icons'
import { type AppInfo, appInfoMap } from './toolCatalogue'

/** A tool: a page, a web page or a service that a tap opens. */
export interface ToolEntry {
  id?: string
  appdetailid?: string
  name: string
  /** Unique. */
  keyname: string
  descript?: string
  /** A glyph's name, or a picture's address. */
  icon: string
  /** "1": a glyph; "2": a picture as small as one; "3": a picture that fills its place. */
  icontype?: string
  color?: string
  path?: string
  /** "2": the user may move and remove it. */
  level?: '1' | '2'
  configtype?: string
  ordernum?: number
  badge?: number
}
export interface ToolCategory {
  id: string
  name: string
  childList: ToolEntry[]
}

/** The colours that tools name. */
export const toolColors: Record<string, string> = {
  blue: '#3d83e6',
  gray: '#ababab',
  green: '#57b987',
  grey: '#f1f2f2',
  mauve: '#52adb9',
  olive: '#a4d447',
  orange: '#eca150',
  purple: '#8464f3',
  red: '#e0614c',
  yellow: '#dcbf79',
}

/** What the gateway calls the pictures of its tools, and our drawings for them; it may also name a drawing itself. */
export const toolGlyphs: Record<string, IconName> = {
  'icon-plus': 'add',
  'icon-qingjia': 'leave',
  'icon-jiaban': 'overtime',
  'icon-buqia': 'punch',
  'icon-daiban2': 'todo',
  'icon-yiban1': 'handled',
  'icon-yibanjie': 'stamp',
  'icon-wodebanjie': 'handled',
  'icon-wodeyiban': 'stamp',
  'icon-liucheng1': 'flow',
  'icon-liucheng2': 'flow',
  'icon-liuyan1': 'message',
  'icon-dao': 'idea',
  'icon-order': 'cart',
  'icon-hetong': 'contract',
  'icon-hetong2': 'contract',
  'icon-huiyi': 'meeting',
  'icon-yzm': 'shield',
  'icon-yuyue': 'badge',
  'icon-youqi': 'palette',
  'icon-chucha': 'suitcase',
  'icon-tebietuijian-copy': 'plane',
  '/static/tool-icon/tx.png': 'coffee',
  '/static/tool-icon/gzrc.png': 'schedule',
  '/static/tool-icon/baobiao.png': 'chart',
  '/static/tool-icon/baoxiao.png': 'wallet',
  '/static/tool-icon/fapiao.png': 'invoice',
  '/static/tool-icon/qtz_logo.png': 'home',
  '/static/tool-icon/zcpd.png': 'box',
  '/static/tool-icon/kaoshi.png': 'graduate',
  '/static/tool-icon/bpm.png': 'sign',
  '/static/tool-icon/notice.png': 'megaphone',
}

/** A tool of the app's own catalogue. */
function knownTool(keyname: keyof typeof appInfoMap): ToolEntry {
  const { type, ...looks }: AppInfo = appInfoMap[keyname]
  return { keyname, icontype: String(type), ...looks }
}

/** The last icon of the home grid. */
export const addIconInfo: ToolEntry = knownTool('add')
/** Stands for the tools that a short row leaves out. */
export const moreIconInfo: ToolEntry = { name: '更多', keyname: 'more', icon: 'more', icontype: '1', color: 'grey' }

/** What every user has, until the gateway tells. */
export const defaultAppList: ToolEntry[] = (['waitHandle', 'handled', 'endHandle', 'myFlow'] as const).map((keyname, n) => ({
  ...knownTool(keyname),
  path: `/pages/flow/flowList?type=${n + 1}`,
  level: '1',
}))

/** The modules of the company's articles that the home page leads to. */
export const informationCfg = [
  { type: 1, id: '10401', title: '企业文化', img: 'banner/culture.svg' },
  { type: 2, id: '10402', title: '最新资讯', img: 'banner/news.svg' },
  { type: 3, id: '10403', title: '市场战报', img: 'banner/market.svg' },
  { type: 5, id: '10405', title: '投诉举报', img: 'banner/report.svg' },
]
/** The modules of notices. */
export const noticeModules = '10393,10973'
