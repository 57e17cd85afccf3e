import { afterAll, expect, it } from 'vitest'
import { makeBackend } from '@gateway/direct'
import { faultOf } from '@/flow/validate'
import { enter, layouts, openSample } from './standIn.server'

const backend = makeBackend()
afterAll(() => backend.close())

/** The forms whose look-ups only fill or show, each with the ends of the layouts that check something, too. */
const filling: Record<string, string[]> = {
  uf_activitypay1: [],
  uf_authorization: ['8b3d80', '2f0c1d'],
  uf_bom_reply: [],
  uf_cjcustomer: [],
  uf_confirm: [],
  uf_cust_handover: [],
  uf_dxhdfee: [],
  uf_fabplc: [],
  uf_fxcl: [],
  uf_guidemeetting3: [],
  uf_gylrcbp: [],
  uf_hrm_apply: [],
  uf_hrm_postchange: ['c51357'],
  uf_hrm_quit: [],
  uf_hrm_turn: [],
  uf_humres_eva: [],
  uf_innermessage: [],
  uf_introducereport: [],
  uf_itss_serviceapply: [],
  uf_joinotoo: [],
  uf_kquf_workout: [],
  uf_labnotebook: [],
  uf_linked_service: [],
  uf_productformula2: ['af545f', 'c61918', 'f6374e', 'b95027', 'c7180d'],
  uf_projectaccredit: [],
  uf_promotion_rebate: [],
  uf_rwfb: [],
  uf_sampleapplication: [],
  uf_storeconstruction: ['d11291', '091abd'],
  uf_talentinfo: [],
  uf_xsqyyxywcjb: [],
  uf_ybyq_main: [],
  uf_year_product: [],
}

for (const layout of layouts.filter(({ table, layoutid }) => filling[table]?.every(end => !layoutid.endsWith(end))))
  it(`${layout.table} ${layout.layoutid} is submitted though no look-up is answered`, async () => {
    const { page, told } = await openSample(backend, layout, (endpoint, call) =>
      /Sqls?$|ByPidList$|^getApproveLog/.test(endpoint) ? Promise.reject(new Error('no reply')) : call(),
    )
    // An answer may make further fields required.
    for (let turn = 0; turn < 3; turn++) await enter(page, (item, record) => item.required && faultOf(item, record[item.key]))
    expect(await page.submission.submit('同意'.repeat(25)), told.join()).toBe(true)
  })
