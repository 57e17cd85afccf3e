import { field, type Page } from '@/flow'
import { lists } from './ids'

/* What the forms of orders and production have in common. */

export const factoryType = (label: string) => field.select(label, '8a8ad0945626a68f0156354be4eb496b')
export const workshop = field.select('车间', '8a8ad09440626af601407a43e77a672f')
export const requestState = field.select('状态', lists.requestStates)

/** Has the back end run a method of one of its services; the reply's `data` is the result. */
export const invokeService = (call: Page['call'], service: string, method: string, values: string[]) =>
  call('InvokingOaInterface', { arg2: service, arg3: method, arg4: String(values.length), arg5: values.join(';;') })
