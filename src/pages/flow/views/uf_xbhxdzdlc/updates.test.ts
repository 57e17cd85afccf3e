import { thisRequest } from '@gateway/lookup'
import form from '.'
import { testUpdates } from '../updates.server'

testUpdates(form, {
  appendEntry: {
    params: ['甲:同意', false],
    table: 'uf_xbhxdzdlc',
    where: { requestid: thisRequest },
    after: { opinion: '甲:同意', opinionall: '甲:同意&#10;' },
  },
})
