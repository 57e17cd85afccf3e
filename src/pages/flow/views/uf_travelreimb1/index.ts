import { currentReviewer } from '@/flow'
import { claim } from './fields'
import { asFields, asHintOf, explanation, initPlatformResult, remark, showPlatformAmount } from './summary'
import { countDays, housetips, recordLevels, showCar, showDepartmentPaths, showPlaces, warnOfFirstClass } from './trip'

const reviewer = currentReviewer('reviewer')
const layoutInit = (car: 'carnumber' | 'cldj') => [reviewer, showPlaces, showCar(car), recordLevels, countDays]

/** What only the settling node counts or checks. */
const hide = ['pthjamount', 'clfhjje', 'zsfsehj', 'uf_feereimb2.fpzsf', 'uf_feereimb2.markcard', 'uf_bxfpqd', 'uf_travelcost'] as const

/** Claims the costs of a business trip, day by day. */
export default claim
  .workflow('8a8ad0a03a77f9da013a783f2d7118c6', '差旅费报销')
  .workflow('8a8acee27622276f017622ba7aa27e58', '差旅费报销')
  .layouts({
    '*': {
      // The texts show once a rule has written them.
      hide: ['cldj', 'platform_div', 'platform_div2', 'uf_feereimb2.attenditem', 'carinsurance', 'reviewer', 'checkmanlv', 'checkmanlvh'],
      doAfterGetData: initPlatformResult,
    },
    '8a8ad0a03a77f9da013a783fec1e1900': {
      hide,
      doAfterGetData: [reviewer, showPlaces, showCar('carnumber'), showPlatformAmount(asHintOf('stafftype'))],
    },
    '8a8ad0a03b118a6b013b16a38e5407c5': { hide, doAfterGetData: showPlatformAmount(asHintOf('flowno')) },
    '8a8ad0de7b144135017b150870ca566c': { hide, doAfterGetData: [...layoutInit('carnumber'), showPlatformAmount(asHintOf('flowno'))] },
    '8a8acee27882dbe9017886120750290e': { hide, doAfterGetData: [...layoutInit('cldj'), showPlatformAmount(asFields(explanation))] },
    '8a8acee27882dbe901788612b50929d9': {
      doAfterGetData: [
        housetips,
        warnOfFirstClass,
        showDepartmentPaths,
        ...layoutInit('carnumber'),
        showPlatformAmount(asFields(remark), 'settling'),
      ],
    },
  })
