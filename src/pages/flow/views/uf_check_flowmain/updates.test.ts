import { thisRequest } from '@gateway/lookup'
import form from '.'
import { testUpdates } from '../updates.server'

const main = { table: 'uf_check_flowmain', where: { requestid: thisRequest } }
const item = { table: 'uf_check_flowdetail', where: { requestid: thisRequest, checkindex: 'sales' } }
const filing = { ...item, params: ['sales', '7', '达标', ['6', '7'], ['', '达标']], after: { othercheck: 7, finalnum: 7, remark: '达标' } }
const takenOver = { othercheck: 6, finalnum: 6, remark: '' }

testUpdates(form, {
  takeOver: [
    { ...filing, before: { hrcheck: 9 }, spared: [{ othercheck: 0 }] },
    { ...filing, before: takenOver, spared: [{ othercheck: 8, finalnum: 8 }, { finalnum: 7 }, { remark: '超额' }] },
  ],
  takeOverUnchecked: [
    { ...filing, spared: [{ hrcheck: 0 }, { othercheck: 0 }] },
    { ...filing, before: takenOver, spared: [{ hrcheck: 0 }, { othercheck: 8, finalnum: 8 }, { finalnum: 7 }, { remark: '超额' }] },
  ],
  rate: {
    params: ['record', 'rater', '7', '8', '达标'],
    table: 'uf_check_flowdetail',
    where: { id: 'record', requestid: thisRequest, checkman: 'rater' },
    after: { othercheck: 7, finalnum: 8, remark: '达标' },
  },
  setTotal: { ...main, params: ['92'], after: { totalnum: 92 } },
  setTotals: { ...main, params: ['92', '90'], after: { totalnum: 92, checknum: 90 } },
  setExtraPoints: { ...main, params: ['2'], after: { addnum: 2 } },
  addUp: {
    ...main,
    before: { addnum: 0.1 },
    others: {
      uf_check_flowdetail: [
        { requestid: thisRequest, othercheck: 0.1, finalnum: 0.6 },
        { requestid: thisRequest, othercheck: 0.2, finalnum: 0.1 },
        { requestid: 'other', othercheck: 50, finalnum: 50 },
      ],
    },
    after: { totalnum: 0.8, checknum: 0.3 },
  },
})
