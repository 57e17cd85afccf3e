import { link } from '@/flow'

/** Numbered links to the pictures that the sales force took with the SFA system, from their ids with commas between. */
export function sfaPhotoLinks(webOfficePath: string, ids: string, label: string): string {
  if (!ids) return ''
  const photoLink = (id: string, n: number) =>
    link(
      `${webOfficePath}/app/sale/showpicture.jsp?type=1&v=${Date.now()}&imageid=${encodeURIComponent(id)}`,
      ` '${n}、${id.slice(8, 18)}${label}${n}.jpg'`,
    )
  return ids
    .split(',')
    .map((id, place) => `${photoLink(id, place + 1)}<br/>`)
    .join('')
}
