import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const levels = (person: string) => (person === 'me' ? '40' : '60')

it.each([
  ['nobody is named yet', '', levels, 'me', '40'],
  ['a reviewer is named', 'colleague', levels, 'colleague', '60'],
  ['the server refuses to tell', '', () => Promise.reject(new Error('refused')), 'me', ''],
])("notes the reviewer and his superior's level, and submits: %s", async (_, currentshr, higherLevelM2, reviewer, level) => {
  const { formData, submit } = await openLayout(form, '8a8acee28184206a0181934982c96330', {
    main: { currentshr, applycustsxdj: 'level-a' },
    lookups: { higherLevelM2 },
  })
  expect([await submit(), formData.currentshr, formData.higherlevel2]).toEqual([true, reviewer, level])
})
