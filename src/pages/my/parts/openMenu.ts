import type { MenuEntry } from '@/components/ToolList.vue'
import { navigateTo, NoPage, toast } from '@/runtime'

/** A row of these menus: a drawing, a name and what it opens. */
export const row = (name: string, icon: string, path: string, more: Partial<MenuEntry> = {}): MenuEntry => ({
  name,
  icon,
  iconFlag: true,
  iconColor: 'var(--green)',
  arrow: true,
  path,
  ...more,
})

/** Opens what a row of a menu leads to. */
export const toolLink = ({ path }: MenuEntry) =>
  void (path && navigateTo(path).catch(fault => fault instanceof NoPage && toast('该页面暂时无法打开')))
