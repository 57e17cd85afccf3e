import { inDays } from '@gateway/sample'
import { lists } from './ids'
import { flagshipStore, refittedStore, shopFront, standardStore } from './stores'

export const storeTypes = {
  [standardStore]: '标准专卖店',
  [flagshipStore]: '旗舰店',
  [shopFront]: '门头店',
  [refittedStore]: '翻新店',
}

const under = (pid: string, names: Record<string, string>) =>
  Object.entries(names).map(([id, objname]) => ({ id: `store-${id}`, objname, pid, typeid: lists.regions }))

/** Provinces, each with the digits that begin its store numbers, and the places below them. */
export const storePlaces = [
  { id: 'store-shandong', objname: '山东省', objdesc: '32', typeid: lists.regions },
  { id: 'store-henan', objname: '河南省', objdesc: '33', typeid: lists.regions },
  ...under('store-shandong', { jinan: '济南市', licheng: '历城区', qingdao: '青岛市', laoshan: '崂山区' }),
  ...under('store-henan', { zhengzhou: '郑州市', jinshui: '金水区' }),
]

/** The ids of a sample's pictures: each holds the day on which it was taken. */
export const sfaPhotoIds = (subject: string, count: number) =>
  Array.from({ length: count }, (_, n) => `/upload/${inDays(-6)}/${subject}-${n + 1}.jpg`).join()
