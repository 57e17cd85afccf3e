import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it('offers what lies under the chosen area at both lower levels, and keeps their values', async () => {
  const { page, edit, formData } = await openLayout(form, 'choose-catalogue-entry', {
    main: { servicebelong: 'sap', servicemodule: 'sales' },
    endpoints: { getUnderSelectCodeInfoByPidList: ({ typeidAndPidList: [{ pid }] }) => ({ [pid]: [{ id: `under ${pid}` }] }) },
  })
  await edit({ servicearea: 'network' })
  expect(['servicebelong', 'servicemodule'].map(key => [page.sheet.item(key).list![0]!.id, formData[key]])).toEqual([
    ['under network', 'sap'],
    ['under network', 'sales'],
  ])
})
