/*
 * Opens a sample of every layout of the listed tables and checks that each open choice offers
 * distinct options. All cases share one backend, which is closed after the last.
 */
import { afterAll, expect, it } from 'vitest'
import { makeBackend } from '@gateway/direct'
import { offeredBy } from '@/flow/testing'
import { layouts, openSample } from '../standIn.server'

const backend = makeBackend()
afterAll(() => backend.close())

const tables = ['uf_packdesignreq', 'uf_packdesign', 'uf_copsure', 'uf_copsurchange', 'uf_confirm', 'uf_newproductdev', 'uf_year_product']

it.for(layouts.filter(({ table }) => tables.includes(table)))('$table $layoutid has options for every open choice', async layout => {
  // A company's server knows no list by the name of a field.
  const { page } = await openSample(backend, layout, async (endpoint, call) =>
    endpoint === 'getBusinessSelectCodeInfo' ? { ...(await call()), data: {} } : call(),
  )
  for (const item of page.sheet.choices()) {
    const names = offeredBy(item).map(({ objname }) => objname)
    // A single option would leave nothing to choose. The key names the failing field.
    expect(names.length, item.key).toBeGreaterThan(1)
    // The set keeps first occurrences in order, so only a repeated name makes the lists differ.
    expect(names, item.key).toEqual([...new Set(names)])
  }
})
