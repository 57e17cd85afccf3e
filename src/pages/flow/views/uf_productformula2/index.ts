import { onAnyFailure, type Rule } from '@/flow'
import { formula, type Page } from './fields'
import { checkBaseQuantities, checkComponents, checkCosting, checkOpinion, firstShow, getDetailHTML, sortComponents } from './rules'
import { checkTransfers, synchronise } from './transfer'

const reading = {
  hide: ['uf_bom2', 'chooseQuestion'] as const,
  doAfterGetData: [firstShow, (page: Page) => onAnyFailure(getDetailHTML(page), undefined)],
}
/** Here the components themselves show, since whoever is refused for an incomplete costing must be able to complete it. */
const costing = (...submitBefore: Rule<Page>[]) => ({
  hide: ['uf_bom2_data', 'chooseQuestion'] as const,
  edit: ['uf_bom2.related'] as const,
  doAfterGetData: [sortComponents, firstShow],
  submitBefore,
})

/** Approves a product's formula and components for each factory, and their transfer to SAP. */
export default formula
  .workflow('8a8ad0f86503d722016509371fbe627e', '产品配方审批', {
    // Cost accounting.
    '8a8ad0f86503d72201650afb43af545f': costing(checkCosting),
    '8a8ad0f86503d722016509e43d2c3e95': reading,
  })
  .workflow('8a8ad0b9690b7e4801692515cf1e1954', '产品配方同步', {
    // The transfer to SAP.
    '8a8ad0b9690b7e48016925150ac61918': {
      ...reading,
      hide: ['uf_bom2'],
      buttonFn: { chooseQuestion: synchronise },
      submitBefore: checkTransfers,
    },
  })
  .layouts({
    '8a8ad0944d37ba55014d4d61f1060101': { ...reading, submitBefore: checkOpinion },
    '8a8ad0f86503d72201650977930f03a4': { ...reading, submitBefore: checkOpinion },
    '8a8ad0f86503d722016509ad57f6374e': costing(checkCosting, checkOpinion),
    '8a8ad0f86503d722016509c456b95027': costing(checkComponents, checkCosting, checkBaseQuantities),
    '8a8ad0f86627f4860166379ac7c7180d': { ...reading, submitBefore: checkComponents },
    '8a8acee27b9fe999017ba03926f921fa': reading,
    '8a8ad0b9690b7e48016925143b5818a0': reading,
    '8a8ad0b9690b7e4801692514939518dc': reading,
    '8a8ad0b9690b7e480169251a7cd81969': reading,
    '8a8ad0f86503d72201650941489d1d73': reading,
    '8a8ad0f86503d722016509b2e89337bc': reading,
    '8a8ad0f86503d722016509b968ef3993': reading,
  })
