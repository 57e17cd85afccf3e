import type { Page } from '@/flow'

/** Has the back end run a method of one of its services; the reply's `data` is the result. */
export const invokeService = (call: Page['call'], service: string, method: string, values: string[]) =>
  call('InvokingOaInterface', { arg2: service, arg3: method, arg4: String(values.length), arg5: values.join(';;') })
