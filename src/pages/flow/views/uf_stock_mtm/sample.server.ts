import { inDays, type Sample } from '@gateway/sample'
import { personId } from '@gateway/tables/company'

/** Employees stand in for the users of suppliers; `demo` is one of them only where he quotes. */
const [demo, supplier, competitor] = [personId(2), personId(4), personId(3)]
const terms = { unit: 'KG', unitchinese: '千克', begindate1: inDays(1), enddate1: inDays(90) }
const line = (suppno2: string, rawno: string, rawname: string, busprice: number, shipprice: number, offer: number) => ({
  ...terms,
  suppno2,
  rawno,
  rawname,
  busprice,
  shipprice,
  busoffer: busprice,
  shipoffer: offer,
  offer,
  assessprice: offer,
})
const pigment = line(supplier, '10020015', '金红石型钛白粉', 16.8, 16.4, 16.2)
const emulsion = line(supplier, '10010032', '苯丙乳液', 7.6, 7.45, 7.3)
const foreign = line(competitor, '10020015', '金红石型钛白粉', 17.1, 16.7, 16.6)
const unquoted = { busprice: '', shipprice: '', begindate1: '', enddate1: '' }

export const sample: Sample = {
  main: { asscutdate: `${inDays(1)} 17:00`, countrate: '', reason: '下季度原料询价，请按千克报含税到厂价' },
  tables: { uf_stock_mtm_sub: [pigment, emulsion, foreign] },
  layouts: {
    '8a8ad09441016853014106c8c73c506e': {
      tables: { uf_stock_mtm_sub: [{ ...pigment, suppno2: demo }, { ...emulsion, ...unquoted, suppno2: demo }, foreign] },
    },
  },
  refused: { '8a8ad09441016853014106cae2e750b4': { tables: { uf_stock_mtm_sub: [pigment, { ...emulsion, busoffer: 7.8 }] } } },
}
