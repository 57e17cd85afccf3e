import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it("asks for the number in the handler's own rows, whichever comes last", async () => {
  const { formData, edit, submit } = await openLayout(form, '8a8ad0de683181f201685ac84c573712', {
    main: { cuser: 'me' },
    tables: { uf_workoutjjq_sub: ['me', 'other'].map(jf => ({ id: jf, jf })) },
  })
  expect(await submit()).toBe(false)
  await edit({ flowno: 'CC1' }, formData.uf_workoutjjq_sub[0])
  expect(await submit()).toBe(true)
})
