/** A tool: a page, a web page or a service that a tap opens. */
export interface ToolEntry {
  id?: string
  appdetailid?: string
  name: string
  /** Unique. */
  keyname: string
  descript?: string
  icon: string
  icontype?: string
  color?: string
  path?: string
  /** "2": the user may move and remove it. */
  level?: '1' | '2'
  configtype?: string
  ordernum?: number
  badge?: number
}
