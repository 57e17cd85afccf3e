import { field, link, type Page } from '@/flow'

export const storeTypeField = field.select('专卖店类型', '8a8ad0a039b8615c0139b9bf4d270429')
export const standardStore = '8a8ad0a039b8615c0139b9d3c2f205ed'
export const flagshipStore = '8a8ad0a039b8615c0139b9d3c2f205f0'
export const shopFront = '8a8acee26ce16c63016ce18810e604ed'
export const refittedStore = '8a8ad0f85e65bdc4015e73945b0c041c'

/** Numbered links to the pictures that the sales force took with the SFA system, from their ids with commas between. */
export function sfaPhotoLinks({ webOfficePath, openedAt }: Pick<Page, 'webOfficePath' | 'openedAt'>, ids: string, label: string): string {
  if (!ids) return ''
  const photoLink = (id: string, n: number) =>
    link(
      `${webOfficePath}/app/sale/showpicture.jsp?type=1&v=${openedAt}&imageid=${encodeURIComponent(id)}`,
      `${n}、${id.slice(8, 18)}${label}${n}.jpg`,
    )
  return ids
    .split(',')
    .map((id, place) => `${photoLink(id, place + 1)}<br/>`)
    .join('')
}
