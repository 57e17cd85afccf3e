import { field } from '@/flow'

/** Picks a dealer's finance record by its code. */
export const dealerCode = field.record('经销商编码', '8a8ad0a03e6d8390013e738bbbd80b58')
/** Picks a dealer's master record by its name. */
export const dealerName = (label = '经销商名称') => field.record(label, '8a8ad0a03a7190d3013a72af408a0e56')
