import { sumColumns } from '@/flow'
import {
  describeMaterial,
  needConsumption,
  offerDecision,
  requireConsumption,
  showBusiness,
  watchCjmd,
  watchDealerAnswer,
  watchSfjxscj,
  watchSfkqycj,
} from './decisions'
import { businessFields, consumption, projectFields, regionDecision, report, storeDeal } from './fields'
import { setjxShoworhide, setqxShoworhide, setShoworhide } from './review'

const business = { show: ['ywtype', ...businessFields], doAfterGetData: showBusiness } as const
const review = { doAfterGetData: [setShoworhide, setjxShoworhide, setqxShoworhide] }
/** Asks for whole rows, and adds them up. */
const watchUfKhxfmx = [requireConsumption, sumColumns('uf_khxfmx', { cpcjje: 'zhj' })]

/** Who takes on a business that an employee brought in, and the deal that came of it. */
export default report.workflow('8a8ace58851a72660185286c075d1b5c', '全员营销业务承接表', {
  // Dealer or region decides, and the deal is entered.
  '8a8ace588533767d018533a28a4d0372': {
    hide: ['notakeexp', ...storeDeal, ...projectFields],
    edit: ['sfjxscj', 'uf_khxfmx', 'uf_khxfmx.wlcode', 'uf_khxfmx.gmsl', 'uf_khxfmx.djprice', 'uf_khxfmx.cpcjje'],
    doAfterGetData: [showBusiness, offerDecision],
    watchers: {
      sfjxscj: watchSfjxscj,
      sfkqycj: watchSfkqycj,
      cjmd: watchCjmd,
      uf_khxfmx: watchUfKhxfmx,
      'uf_khxfmx.wlcode': describeMaterial,
    },
    submitBefore: needConsumption,
  },
  // The dealer answers, with his store and proofs.
  '8a8ace588529368101852ac6992f495f': {
    hide: [...regionDecision, 'notakeexp', ...storeDeal, ...projectFields],
    edit: ['sfjxscj'],
    doAfterGetData: showBusiness,
    watchers: { sfjxscj: watchSfjxscj },
  },
  // The dealer answers, with the deal in words.
  '8a8ace5886393c3201863a6427363268': {
    hide: [...regionDecision, 'xczp', 'bjd', 'cjmd', ...consumption, ...projectFields],
    edit: ['sfjxscj'],
    doAfterGetData: showBusiness,
    watchers: { sfjxscj: watchDealerAnswer },
  },
  '8a8ace588529368101852a713222458b': business,
  '8a8ace58852936810185297859552078': business,
  '8a8ace588529368101852b74820a5461': review,
  '8a8ace588529368101852abf8c9948c9': review,
  '8a8ace5886393c3201863a05a547293c': review,
  '8a8ace5886393c3201863a6dab7b3390': review,
})
