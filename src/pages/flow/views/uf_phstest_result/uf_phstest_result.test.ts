import { expect, it } from 'vitest'
import { openLayout, valuesOf } from '@/flow/testing'
import form from '.'

it("saves the applicant's department and each line's own supplier where they were empty", async () => {
  const { submit, saved } = await openLayout(form, '8a8acee27c7c82f9017c7d92ae644eea', {
    main: { applier: 'buyer', applydate: '2024-05-01' },
    tables: {
      uf_phstest_rstsub: [
        { id: '1', materialnm: 'latex' },
        { id: '2', materialnm: 'chalk', suppliername: '已有' },
        { id: '3', materialnm: 'titanium' },
      ],
    },
    lookups: {
      departmentOf: person => [{ id: `department of ${person}`, objname: '采购部' }],
      supplierOfSample: line => `maker of ${line}`,
    },
  })
  await submit()
  expect(saved.flat().map(valuesOf)).toEqual([
    { id: '1', suppliername: 'maker of latex' },
    { id: '3', suppliername: 'maker of titanium' },
    { id: 'main', applydept: 'department of buyer' },
  ])
})
