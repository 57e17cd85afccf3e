import { expect } from 'vitest'
import { each, keysOf, today } from '@/flow'
import form from '.'
import { testUpdates } from '../updates.server'
import { fields } from './fields'

testUpdates(form, {
  // Which field goes into which column is tested with the form.
  changeSupplier: {
    params: [{ ...each(keysOf(fields), ''), suppno: 'resin', bannon: '6200' }],
    table: 'uf_supplier',
    where: { requestid: 'resin' },
    after: { bankno: '6200', edittime: expect.stringContaining(today()) },
  },
  renameAccounts: {
    params: ['resin', '华建'],
    table: 'humres',
    where: { id: 'account' },
    others: {
      uf_supp_userid: [
        { userid: 'account', suppname: 'resin' },
        { userid: 'other', suppname: 'pigment' },
      ],
    },
    after: { objname: '华建' },
  },
  changePurchasingTerms: {
    params: ['resin', '1000', 'Z090', '月结90天'],
    table: 'uf_supp_sub4',
    where: { requestid: 'resin', ekorg: '1000' },
    after: { zterm: 'Z090', text1: '月结90天' },
  },
  changeCompanyTerms: {
    params: ['resin', '1000', 'Z090', '月结90天'],
    table: 'uf_supp_sub5',
    where: { requestid: 'resin', bukrs: '1000' },
    after: { zterm: 'Z090', zterm1: '月结90天' },
  },
})
