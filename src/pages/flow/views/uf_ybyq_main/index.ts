import { stampTime } from '@/flow'
import { stampIfTold } from '../shared/research'
import { samples } from './fields'
import { showMakeDate } from './makeDate'
import {
  changeType,
  changeType1,
  changeType2,
  checkColours,
  checkScheduling,
  fiveTypes,
  loading,
  noteCooperationFailure,
  openScheduling,
  showOnSite,
  threeTypes,
  watchProvince,
  watchProvince2,
} from './rules'
import { checkIsbz } from './standards'

const addresses = ['province', 'citytype', 'country2', 'province2', 'city2', 'country'] as const
const measured = ['uf_tsyybyq.l', 'uf_tsyybyq.tsr', 'uf_tsyybyq.nir'] as const
/** The scheduling shows only at the node that checks it. */
const hide = ['tosmes', 'uf_pdxx'] as const

const reading = { hide, doAfterGetData: changeType2(fiveTypes, 'dkhjl') }

/** Asks for sample boards and sample paint for a customer's project. */
export default samples.workflow('8a8ad09448f76bc80149084f3bf20f49', '样板样漆申请', {
  '*': { hide: ['iscolorflag'], doAfterGetData: [changeType, changeType1, showOnSite] },
  // The addresses.
  '8a8ad09448f76bc80149079de6ba0549': {
    hide,
    edit: addresses,
    watchers: { province: watchProvince, province2: watchProvince2 },
  },
  '8a8acee27955823d01795968279f7712': { hide, doAfterGetData: noteCooperationFailure },
  // The order is taken.
  '8a8ad09448f76bc8014907a7756207c2': { hide, doAfterGetData: changeType2(threeTypes, 'xmbh'), submitBefore: stampIfTold('billgetdate') },
  // Colours, standards and scheduling.
  '8a8ad09448f76bc8014907a4f6290743': {
    edit: ['uf_tsyybyq.sh', 'uf_tsyybyq.ztsh', ...measured],
    doAfterGetData: loading,
    watchers: { companytipe: changeType2(fiveTypes, 'xmbh'), tosmes: openScheduling, uf_tsyybyq: checkIsbz },
    submitBefore: [checkColours, checkScheduling],
  },
  // Tells when the samples will be made.
  '8a8acee276b443fc0176b6bc5cb36739': { hide, label: { ybstate: '状态/制作日期' }, doAfterGetData: showMakeDate },
  // The samples go out, by the phone's clock.
  '8a8ad09448f76bc8014907a7f5cd07ee': { hide, submitBefore: stampTime('realoutdate') },
  // The same, by the server's.
  '8a8ad0b965dc443a0165dc7c0d120276': { hide, submitBefore: stampIfTold('realoutdate') },
  '8a8acee27f6289af017f6cd4daa55bba': reading,
  '8a8acee276d2a00e0176d5a5d5446133': reading,
  '8a8ad0455ac51e71015acfb8e0a014ba': reading,
  '8a8ad0944cea7206014cf35fdaee07e2': reading,
})
