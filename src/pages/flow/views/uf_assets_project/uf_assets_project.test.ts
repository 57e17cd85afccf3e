import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const table = 'uf_assets_projectsub'

it.each([
  ['8a8acee272987b8e01729b9a309255bc', '工程项目验收报告', false],
  ['', '固定资产/工程项目验收报告', false],
  ['8a8acee272987b8e01729b9a309255bb', '固定资产验收报告', true],
  ['another type, after those', '固定资产/工程项目验收报告', true],
])('type "%s" is titled %s, and deletes no row', async (acceptancetype, title, withAssets) => {
  const { page, shown, submit, saved } = await openLayout(form, '8a8acee272972d25017297c9bb4c0db9', {
    main: { acceptancetype, reason: '验收' },
    tables: { [table]: [{ id: 'row', assetname: '砂磨机' }] },
  })
  expect(page.title).toBe(title)
  expect(shown()).toEqual(['acceptancetype', ...(withAssets ? ['acceptanceflag', table] : []), 'reason'])
  expect(page.sheet.rows(table)).toHaveLength(withAssets ? 1 : 0)
  expect([await submit(), saved]).toEqual([true, []])
})
