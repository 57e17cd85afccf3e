import { isYes, onAnyFailure } from '@/flow'
import { needed, openIfMissing, type Step } from './node'

/** The words of a node for each state of the signing. */
interface Texts {
  finished: string
  /** Given how far the customer's signer and the guarantor are. */
  running: (signer: string, guarantor: string) => string
  none: string
}

const stateOf = (code: string) => (code === '100000' ? '签署完成' : '未签署')

/** Shows how far the electronic signing has come: of the linked agreement, or of the one with the request's number. */
export const signing = (by: 'link' | 'number', { finished, running, none }: Texts): Step => ({
  show: ['relateprintno', 'signinfo'],
  load: [
    async ({ formData, find }) => {
      const [agreement] = await onAnyFailure(by === 'link' ? find.linkedAgreement() : find.numberedAgreement(formData.flowno), [])
      if (!agreement || !isYes(agreement.ifsign)) formData.signinfo = none
      else if (agreement.isfinish === '1') formData.signinfo = finished
      else formData.signinfo = running(stateOf(agreement.signrtncode), stateOf(agreement.persigncode))
    },
  ],
})

/** A request that comes back with an agreement must have one; at one node the old link goes first. */
export const linkAgreement = (old?: 'emptied'): Step => ({
  edit: ['relateprintno'],
  prepare: [
    openIfMissing('sellcredittype'),
    ({ formData, clear, require }) => {
      if (!formData.relateprintno) return
      if (old) clear('relateprintno')
      require('relateprintno')
    },
  ],
  checks: [needed('sellcredittype', '赊销类型不能为空!')],
})
