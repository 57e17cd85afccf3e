import { defineForm, holds, type Layout, type PageOf, showBy } from '@/flow'
import { fields } from './fields'
import { explained, tables } from './options'

const design = defineForm('uf_kjsjxqd', fields).outline()
type Page = PageOf<typeof design>

const inRow = (column: string) => column.split('.')[1]!

/** In each row, the text beside a choice is required while the choice holds the option that needs it. */
const explaining: Layout<typeof design.fields> = {
  edit: explained.flatMap(([choice, , text]) => [choice, text]),
  watchers: Object.fromEntries(
    explained.map(([choice, option, text]) => [
      choice,
      ({ require }: Page, row: any) => require(inRow(text), holds(row[inRow(choice)], option), row),
    ]),
  ),
}

/** Asks for the design of an office, a home, a hotel, a showroom, a stand or a store. */
export default design.workflow('8a8acee275f86a350175f96e30884de9', '空间设计需求单', {
  '*': { doAfterGetData: showBy('xmlb', tables) },
  '8a8acee2761755cb017617d03d220bed': explaining,
  '8a8acee2761c81a201761d197fa161e8': {},
  '4028a1817683fee7017687e20f840631': {},
  '4028a1817683fee7017687e25c5d0701': {},
  '8a8acee275fba58c0175fdf4cdb44ed2': {},
  '8a8acee2761755cb017617d54c0c0d40': {},
  '8a8acee2761755cb017617e5b83115a5': {},
  '8a8acee2761c81a201761d0f39c658bf': {},
})
