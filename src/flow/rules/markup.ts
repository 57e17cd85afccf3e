import { asMarkup } from '../../utils/markup'

export { asMarkup }

/** A link for a field that shows markup. */
export const link = (address: string, text: string) => `<a href="${asMarkup(address)}">${asMarkup(text)}</a>`
