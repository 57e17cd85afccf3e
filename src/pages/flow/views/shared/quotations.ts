import { field, num, onAnyFailure, type PageWith } from '@/flow'

/* What the quotation and the enquiries share: each line is quoted by road and by sea, and both prices are then confirmed. */

type Texts<K extends string> = Record<K, string>

export const quotedPrices = { busprice: field.money('汽运报价'), shipprice: field.money('海运报价') }
export const copyDatesButton = field.button('有效期复制到各行')

/** Four hours from now by the server's clock, to the minute. False when the server does not tell the time. */
export async function setCutOffTime({ formData, value }: PageWith<'asscutdate'>) {
  const time = await onAnyFailure(value.serverTime(4), '')
  if (time) formData.asscutdate = time.slice(0, 16)
  return !!time
}

/** The first line that has both dates gives them to every line that has neither. */
export function copyDates<K extends string>(lines: Texts<NoInfer<K>>[], [from, to]: [K, K], toast: (message: string) => void) {
  if (!lines.length) return
  const dated = lines.find(line => line[from] && line[to])
  if (!dated) return toast('请先填写第一行的有效开始日、有效截止日')
  for (const line of lines) if (!line[from] && !line[to]) Object.assign(line, { [from]: dated[from], [to]: dated[to] })
}

const exceeds = (confirmed: string, quoted: string) => !!confirmed && !!quoted && num(confirmed) > num(quoted)
export const exceedsQuote = (road: string, sea: string, { busprice, shipprice }: Texts<keyof typeof quotedPrices>) =>
  exceeds(road, busprice) || exceeds(sea, shipprice)

/** The lower of two prices, of which an empty one and 0 don't count. */
export function lowerPrice(road: string, sea: string) {
  if (!num(sea)) return num(road) ? road : '0'
  return num(road) && num(road) <= num(sea) ? road : sea
}
