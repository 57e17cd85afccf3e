import { flowSubmitBackType } from '@/config/requests'
import { banner, notify } from '@/runtime'
import { withdrawFailure } from './request'

/**
 * Says that a request was handled, and how: by a key of `flowSubmitBackType`, or with anything else by submitting it. It is named where the
 * user may have another one before him by now.
 */
export function confirmHandled(how = '', requestname = '') {
  const { msg, type } = flowSubmitBackType[Object.hasOwn(flowSubmitBackType, how) ? how : 'submit']!
  // A failure that shows by now is none of a request that he has left.
  if (!requestname) withdrawFailure()
  banner(requestname ? `“${requestname}”${msg}` : msg, type)
}

/** A page has handled its request: it confirms that itself, since no list may live that would. */
export function handled(requestid: string, how?: string, requestname?: string) {
  confirmHandled(how, requestname)
  notify('flowSubSuccess', { requestid })
}
