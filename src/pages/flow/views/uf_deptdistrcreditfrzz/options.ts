import { creditStates } from '../shared/creditSales'

export const [freeze, unfreeze] = ['8a8ad09445f36e430145f386470901e5', '8a8ad09445f36e430145f386470901e6']
export const stateNames = { [creditStates.valid]: '有效', [creditStates.frozen]: '冻结', [creditStates.invalid]: '无效' }
/** The customer type of a dealer under a distribution contract. */
export const contractedDealer = '8a8ad09544f3088d014507e132f506d4'
