import { afterAll, expect, it } from 'vitest'
import { makeBackend } from '@gateway/direct'
import { faultOf } from '@/flow/validate'
import { enter, layouts, openSample } from './standIn.server'

const backend = makeBackend()
afterAll(() => backend.close())

/** The forms whose look-ups only fill or show, each with the ends of the layouts that check something, too. */
const filling: Record<string, string[]> = {
  uf_confirm: [],
  uf_fabplc: [],
  uf_gylrcbp: [],
  uf_hrm_apply: [],
  uf_hrm_postchange: ['c51357'],
  uf_hrm_quit: [],
  uf_hrm_turn: [],
  uf_humres_eva: [],
  uf_innermessage: [],
  uf_itss_serviceapply: [],
  uf_kquf_workout: [],
  uf_labnotebook: [],
  uf_productformula2: ['af545f', 'c61918', 'f6374e', 'b95027', 'c7180d'],
  uf_sampleapplication: [],
  uf_talentinfo: [],
  uf_ybyq_main: [],
  uf_year_product: [],
}

for (const layout of layouts.filter(({ table, layoutid }) => filling[table]?.every(end => !layoutid.endsWith(end))))
  it(`${layout.table} ${layout.layoutid} is submitted though no look-up is answered`, async () => {
    const { page, told } = await openSample(backend, layout, (endpoint, call) =>
      /Sqls?$|^getApproveLog/.test(endpoint) ? Promise.reject(new Error('no reply')) : call(),
    )
    await enter(page, (item, record) => item.required && faultOf(item, record[item.key]))
    expect(await page.submission.submit('同意'.repeat(25)), told.join()).toBe(true)
  })
