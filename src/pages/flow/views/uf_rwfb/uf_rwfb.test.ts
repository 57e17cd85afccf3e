import { expect, it } from 'vitest'
import { openLayout, valuesOf } from '@/flow/testing'
import form from '.'

it('saves the level of the applicant, and that of the superior of whoever approves', async () => {
  const { submit, saved } = await openLayout(form, '8a8ad0455dd4cb45015ddf8b33150b0c', {
    main: { reqman: 'author' },
    lookups: { person: id => (id === 'author' ? [{ seclevel: 20 }] : []), higherLevelM2: id => (id === 'me' ? '60' : '') },
  })
  await submit()
  expect(saved.flat().map(valuesOf)).toEqual([{ id: 'main', seclevel: '20', higherlevel: '60', curauditor: 'me' }])
})
