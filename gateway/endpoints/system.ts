import type { Call, Endpoints } from '../call'
import { findUser } from '../accounts/sessions'

/** A session's own secrets: without one they are left out of the configuration. */
const secretKeys = ['bpmKey']

function signedIn({ db, token, device }: Call) {
  try {
    return !!findUser(db, { token, fingerprintDeviceId: device, timestamp: 0, nonce: '', appId: '' })
  } catch {
    return false
  }
}

export const systemOpen: Endpoints = {
  getGlobalConfigList: ({ keyname }, call) => {
    const { bpmHost, bpmKey } = call.settings.gateway
    const values: Record<string, string> = { appactive: 'prod', screenshot: '1', filePreview: '1', updateCase: '0', bpmHost, bpmKey }
    return String(keyname)
      .split(',')
      .filter(key => key in values && (!secretKeys.includes(key) || signedIn(call)))
      .map(key => ({ keyname: key, value: values[key] }))
  },
  reportError: ({ title, text }) => {
    console.log(`[${title}]`, text)
  },
}
