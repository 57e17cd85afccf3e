import { thisRequest } from '@gateway/lookup'
import form from '.'
import { testUpdates } from '../updates.server'

testUpdates(form, {
  sign: {
    params: ['乙:同意', '甲:同意', '乙:同意&#10; 甲:同意&#10;', 'no', ''],
    table: 'uf_xbhxdzdlc',
    where: { requestid: thisRequest, opinion: '乙:同意' },
    after: { opinion: '甲:同意', opinionall: '乙:同意&#10; 甲:同意&#10;', xghqr: 'no' },
  },
})
