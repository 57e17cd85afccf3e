import { storeRegions } from './stores'

export const standardStore = '8a8ad0a039b8615c0139b9d3c2f205ed'
export const flagshipStore = '8a8ad0a039b8615c0139b9d3c2f205f0'
export const shopFront = '8a8acee26ce16c63016ce18810e604ed'
export const refittedStore = '8a8ad0f85e65bdc4015e73945b0c041c'
export const storeTypes = {
  [standardStore]: '标准专卖店',
  [flagshipStore]: '旗舰店',
  [shopFront]: '门头店',
  [refittedStore]: '翻新店',
}

const under = (pid: string, names: Record<string, string>) =>
  Object.entries(names).map(([id, objname]) => ({ id: `store-${id}`, objname, pid, typeid: storeRegions }))

/** Provinces, each with the digits that begin its store numbers, and the places below them. */
export const storePlaces = [
  { id: 'store-shandong', objname: '山东省', objdesc: '32', typeid: storeRegions },
  { id: 'store-henan', objname: '河南省', objdesc: '33', typeid: storeRegions },
  ...under('store-shandong', { jinan: '济南市', licheng: '历城区', qingdao: '青岛市', laoshan: '崂山区' }),
  ...under('store-henan', { zhengzhou: '郑州市', jinshui: '金水区' }),
]
