import type { Sample } from '@gateway/sample'
import { storeTypes } from '../shared/stores.server'

export const sample: Sample = {
  main: { bcreason: '色卡展架在运输途中损坏两组，申请补发。' },
  choices: { zmdcode: { 'store-number': '320087' }, zmdtype: storeTypes, dealtype: { 'materials-again': '物料补发', record: '物料补录' } },
}
