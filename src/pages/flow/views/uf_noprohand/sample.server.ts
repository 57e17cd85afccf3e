import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { byamount: 2000, yshgamount: 1700, thamount: 260, bfkc: 40, fhkc: 0, reason: '18L马口铁桶来料检验发现内涂层脱落，已全数挑选' },
  refused: { '8a8ad0944db3d3e3014de6a2cf183e3e': { main: { thamount: '' } } },
}
