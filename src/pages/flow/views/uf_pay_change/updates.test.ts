import { expect } from 'vitest'
import { today } from '@/flow'
import form from '.'
import { testUpdates } from '../updates.server'

testUpdates(form, {
  changeSupplierTerms: {
    params: ['resin', 'Z090', '月结90天', '60', '13%'],
    table: 'uf_supplier',
    where: { requestid: 'resin' },
    after: { payterms: 'Z090', payterms1: '月结90天', drafpercent: '60', taxrate: '13%', edittime: expect.stringContaining(today()) },
  },
  changePurchasingTerms: {
    params: ['resin', '1000', 'Z090', '月结90天'],
    table: 'uf_supp_sub4',
    where: { requestid: 'resin', ekorg: '1000' },
    after: { zterm: 'Z090', text1: '月结90天' },
  },
  changeCompanyTerms: {
    params: ['resin', '1000', 'Z090', '月结90天', '021'],
    table: 'uf_supp_sub5',
    where: { requestid: 'resin', bukrs: '1000' },
    after: { zterm: 'Z090', zterm1: '月结90天', tlfns: '021' },
  },
})
