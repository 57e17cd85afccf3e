/*
 * Fixed tables for messages and articles: categories with their icons, list titles by `type`, and
 * the look of each kind of file.
 */
import type { FileType } from './files'
import type { IconName } from './icons'

/** The categories of the message centre. */
export const defaultNewsList: { type: string; title: string; icon: IconName }[] = [
  { type: '0', title: '待办消息', icon: 'todo' },
  { type: '1', title: '通知公告', icon: 'megaphone' },
  { type: '2', title: '应用消息', icon: 'grid' },
]

/** The kinds of articles, by the `type` that their list is opened with. */
export const informationTitles: Record<string, string> = {
  1: '企业文化',
  2: '最新资讯',
  3: '市场战报',
  4: '疫情防控',
  5: '投诉举报',
  6: '通知公告',
}

/**
 * The `Record` over `FileType` makes the compiler demand an entry here for each kind added to
 * `extensions`. `other` is the one key that has no list of endings there.
 */
export const fileTypeIcon: Record<FileType, { icon: IconName; color: string }> = {
  image: { icon: 'image', color: '#f0883e' },
  txt: { icon: 'document', color: '#8a94a0' },
  excel: { icon: 'sheet', color: '#2f9e58' },
  word: { icon: 'document', color: '#3478f6' },
  pdf: { icon: 'document', color: '#e5484d' },
  ppt: { icon: 'chart', color: '#e2703a' },
  video: { icon: 'video', color: '#8464f3' },
  radio: { icon: 'music', color: '#8464f3' },
  other: { icon: 'attachment', color: '#8a94a0' },
}
