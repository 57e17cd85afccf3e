import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it('needs the place of each half day away, and no other', async () => {
  const away = '8280819870aef6050170af0e6f0b001c'
  const uf_ministersubtable = [
    { id: 'a', tripdate: '2026-03-02', amxctype: away },
    { id: 'b', tripdate: '2026-03-03', pmxctype: away },
  ]
  const { formData, edit, submit } = await openLayout(form, 'places', { tables: { uf_ministersubtable } })
  for (const [n, place] of ['amaddress', 'pmaddress'].entries()) {
    expect(await submit()).toBe(false)
    await edit({ [place]: '成都' }, formData.uf_ministersubtable[n])
  }
  expect(await submit()).toBe(true)
})
