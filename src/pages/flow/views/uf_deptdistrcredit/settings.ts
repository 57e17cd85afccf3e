import { each } from '@/flow'
import { projectDivisions } from '../shared/ids'

/** The nodes whose opinions the later ones show. */
export const provinceNode = '8a8ad09445abdf3b0145d991ffde0e03'
export const presidentNode = '8a8ad09445abdf3b0145d99943ab0e9e'

/** Converts quantities by the dealer's level, not by their size. */
export const levelRatioDivision = '8a8ad0de6941b3b301695afabd08180a'
/** These work out what is creditable row by row; the others once, from the total quantity. */
export const perRowDivisions = ['8a8ad0f853843d5301538991e3ff14e9', '8a8ad0a038fb30300138ffd968ea0018', levelRatioDivision]

/** The divisions that grant credit for projects, and the quantity that each goes by. */
export const projectQuantities: Record<string, 'sumwfhl' | 'undeliveredvolume'> = {
  ...each(projectDivisions, 'sumwfhl' as const),
  '8a8ad0de5a5de20b015a7f619f471353': 'undeliveredvolume',
}
