import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it('shows the undertakings whatever the record holds, and never saves them', async () => {
  const main = { samplename: '内墙漆', cnsm1: '旧文本' }
  const { formData, submit, saved } = await openLayout(form, '8a8ad09445abdf3b0145cf9333fd4b13', { main })
  expect([formData.cnsm1, formData.cnsm2]).toEqual([expect.stringContaining('我方保证'), expect.stringContaining('本检测中心保证')])
  expect([await submit(), saved]).toEqual([true, []])
})
