import { amountText } from '@/components/validate-form/display'
import { plus, type Sheet, type Values } from '@/flow'
import { type Direction, flows, type FundClass, fundClasses, fundFigures } from '../funds'

interface Detail {
  label: string
  text: string
  /** A tap opens this breakdown. */
  link?: Direction
}
export interface Entry extends FundClass {
  details: Detail[]
}
export interface Category {
  name: string
  list: Entry[]
}
export interface Company {
  name: string
  list: Category[]
}

const links: Record<string, Direction> = { todayin001: '收入', todayout001: '支出' }

function detail(label: string, column: string, row: Values): Detail {
  const value = String(row[column] ?? '')
  return { label, text: column.startsWith('remark') ? value : amountText(value), link: links[column] }
}

/** Every fund class with its figures, from the row of `uf_fundtype`. */
export function summary(row: Values = {}): Company[] {
  const entry = (fund: FundClass) => ({
    ...fund,
    details: Object.entries(fundFigures).map(([prefix, label]) => detail(label, prefix + fund.key, row)),
  })
  return fundClasses.map(({ name, list }) => ({ name, list: list.map(({ name, list }) => ({ name, list: list.map(entry) })) }))
}

/** The income or outflow by kind with its totals, from the row of `uf_dailyfund`. */
export function breakdown(direction: Direction, row: Values = {}): Category[] {
  const kinds = flows[direction]
  const totals = {
    daycount: plus(...kinds.map(([, column]) => row[column])),
    monthcount: plus(...kinds.map(([code]) => row[`monthcount${code}`])),
  }
  const list = kinds.map(([key, column, name]) => ({
    key,
    name,
    details: [detail(name, column, row), detail('备注', `remark${key}`, row), detail('本月累计', `monthcount${key}`, row)],
  }))
  const details = [detail(`当日${direction}合计`, 'daycount', totals), detail(`当月${direction}合计`, 'monthcount', totals)]
  return [
    { name: direction, list },
    { name: '合计', list: [{ key: 'sum', name: `${direction}合计`, details }] },
  ]
}

/** Sub-tables that the form itself hides, ready to be shown. A bank's figures are too long to stand side by side. */
export const shownTables = (sheet: Sheet, keys: string[]) =>
  keys.map(key => ({ ...sheet.item(key), isHidden: false, ...(key === 'uf_zjrbzjqk' && { col: 1 }) }))
