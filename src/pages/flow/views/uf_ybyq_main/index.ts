import { isYes, stampTime } from '@/flow'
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
  onSite,
  showOnSite,
  threeTypes,
  warnOfUnsavedLines,
  watchProvince,
  watchProvince2,
} from './rules'
import { checkIsbz } from './standards'

const addresses = ['province', 'citytype', 'country2', 'province2', 'city2', 'country'] as const
const scheduling = ['tosmes', 'uf_tsyybyq', 'uf_pdxx'] as const
/** These show only at the nodes that work with them. */
const hide = [...addresses, ...onSite, ...scheduling]

const reading = { hide, doAfterGetData: changeType2(fiveTypes, 'dkhjl') }

/** Asks for sample boards and sample paint for a customer's project. */
export default samples.workflow('8a8ad09448f76bc80149084f3bf20f49', '样板样漆申请', {
  '*': { hide: ['iscolorflag'], doAfterGetData: [changeType, changeType1] },
  '8a8ad09448f76bc80149079de6ba0549': {
    hide: [...onSite, ...scheduling],
    edit: addresses,
    watchers: { province: watchProvince, province2: watchProvince2 },
  },
  '8a8acee27955823d01795968279f7712': { hide, doAfterGetData: noteCooperationFailure },
  '8a8ad09448f76bc8014907a7756207c2': { hide, doAfterGetData: changeType2(threeTypes, 'xmbh'), submitBefore: stampIfTold('billgetdate') },
  '8a8ad09448f76bc8014907a4f6290743': {
    hide: [...addresses, ...onSite],
    edit: ['uf_tsyybyq.sh', 'uf_tsyybyq.ztsh', 'uf_tsyybyq.l', 'uf_tsyybyq.tsr', 'uf_tsyybyq.nir', 'uf_pdxx'],
    doAfterGetData: [loading, warnOfUnsavedLines],
    watchers: { companytipe: changeType2(fiveTypes, 'xmbh'), uf_tsyybyq: checkIsbz },
    submitBefore: [checkColours, checkScheduling],
    steps: {
      // A request that goes to scheduling keeps its special sample lines as they are stored.
      submitData: ({ formData }, changes) => changes.filter(({ tablename }) => tablename !== 'uf_tsyybyq' || !isYes(formData.tosmes)),
    },
  },
  '8a8acee276b443fc0176b6bc5cb36739': { hide, label: { ybstate: '状态/制作日期' }, doAfterGetData: showMakeDate },
  '8a8ad09448f76bc8014907a7f5cd07ee': { hide, submitBefore: stampTime('realoutdate') },
  '8a8ad0b965dc443a0165dc7c0d120276': { hide, doAfterGetData: showOnSite, submitBefore: stampIfTold('realoutdate') },
  '8a8acee27f6289af017f6cd4daa55bba': reading,
  '8a8acee276d2a00e0176d5a5d5446133': reading,
  '8a8ad0455ac51e71015acfb8e0a014ba': reading,
  '8a8ad0944cea7206014cf35fdaee07e2': reading,
})
