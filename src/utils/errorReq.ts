import { api, request } from './request'

/** Reports a fault to the back end; quiet, and never reported itself. */
export const errorReq = (text: unknown, title: string) =>
  void request(api.reportError, { title, text: String(text) }, { showLoading: false, quiet: true }).catch(() => {})
