import { fillFrom, onAnyFailure, onRefusalOnly } from '@/flow'
import {
  anyMeeting,
  byActivity,
  forecastByNature,
  meetingBySize,
  meetingFields,
  showAndHideJdhx,
  showAndHideKyqd,
  showAndHideKyqdPfTable,
  showAndHideQygg,
  showAndHideUfHxfpb,
  showAndHideYymbyg,
} from './evidence'
import { keys, type Page, writeOff } from './fields'
import { signedFor } from './options'

/** Names the other write-offs of the same store. */
const collectWriteOffs = fillFrom(async ({ formData, find }: Page) => {
  const others = await onAnyFailure(find.otherWriteOffs(formData.relatedflow), undefined)
  if (!others) return
  return others.length
    ? [{ hxjl: others.map(other => other.requestid).join(), hxjl_name: others.map(other => other.requestname).join() }]
    : []
}, 'hxjl')

/** Asks the server who signed for the papers; when it refuses to tell, the request passes. */
const checkSigning =
  (isSigned: (stored: Record<'signer' | 'signtime', string>, status: string) => boolean) =>
  async ({ formData, find, refuseIf }: Page) => {
    const [stored] = await onRefusalOnly(find.signing(), [])
    refuseIf(!!stored && !isSigned(stored, formData.signstatus), '请先签收后，再提交流程')
  }

const advertising = [showAndHideQygg]
const opening = [showAndHideKyqd, showAndHideKyqdPfTable]
const store = [showAndHideJdhx('1', '0')]

const bySize = [...byActivity({ meeting: meetingBySize, advertising, opening }), showAndHideYymbyg]
const anySize = [...byActivity({ meeting: anyMeeting, advertising, opening }), showAndHideYymbyg]
/** The nodes that handle stores alone leave the invoices in sight. */
const storesOnly = [showAndHideUfHxfpb, ...byActivity({ store })]

/** Settles the cost of a meeting, an advertisement, an opening ceremony or a new store against its evidence. */
export default writeOff.workflow('8a8ad0a03a7190d3013a7709b9d62358', '活动费用核销', {
  '*': {
    hide: [
      'isnew',
      'isnewhumres',
      'hyxcbzzp',
      'uf_activitypay_ext',
      'uf_hxfpb',
      ...keys.meetingEvidence,
      ...keys.photoLinks,
      ...keys.scores,
      ...keys.forecast,
    ],
  },
  '8a8ad0a03a7190d3013a770e00812516': {
    doAfterGetData: byActivity({
      meeting: meetingFields,
      advertising: [showAndHideUfHxfpb, showAndHideQygg],
      opening: [showAndHideUfHxfpb, showAndHideKyqd],
      store,
    }),
  },
  '8a8ad0a03a7190d3013a77d9e5e4299e': { doAfterGetData: bySize },
  '8a8ad09446cd040f0146d06ca0e60166': { doAfterGetData: bySize },
  // These two handle new stores alone.
  '8a8ad094476b70c50147720b763a0f7c': { doAfterGetData: [...storesOnly, collectWriteOffs] },
  '8a8ad094476b70c50147720faf280fd2': { doAfterGetData: storesOnly },
  // Waits until the papers are signed for, as does the last.
  '8a8ad094476b70c501477543ae3a1998': {
    doAfterGetData: byActivity({ advertising }),
    submitBefore: checkSigning(({ signer, signtime }) => !!(signer || signtime)),
  },
  '8a8ad094479f4ac80147a8d670d74d7e': {
    doAfterGetData: [...byActivity({ meeting: meetingBySize, store: [showAndHideJdhx('1')] }), forecastByNature],
  },
  '8a8ad09453086b5701532ba907544b06': { edit: ['scjlscore1!', 'scjlscore2!', 'scjlscore3!'], doAfterGetData: anySize },
  '8a8ad09453086b5701532c8997da4c9c': { doAfterGetData: anySize },
  '8a8ad09453086b5701532cf614024d5e': { doAfterGetData: [...byActivity({ meeting: meetingBySize }), showAndHideYymbyg] },
  '8a8ad09453086b5701532cfe41074db1': {
    edit: ['cwscore1!', 'cwscore2!', 'cwscore3!'],
    doAfterGetData: bySize,
    submitBefore: checkSigning(({ signer, signtime }, status) => !!(signer && signtime) && status === signedFor),
  },
})
