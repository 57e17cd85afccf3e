import { afterEach, expect, it, vi } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const withPictures = '8a8ad0a03af8c769013af9140e4b093b'
const brief = '8a8ad0a03af8c769013af9a432af12c4'
const ofEachMedium = ['caradtype', 'outeradtype', 'numadvise', 'outamount', 'papername', 'journal', 'radioname']
afterEach(() => vi.restoreAllMocks())

it.each([
  [withPictures, '18', ['caradtype']],
  [withPictures, '19', ['outeradtype', 'numadvise', 'outamount']],
  [withPictures, '1a', ['papername']],
  [withPictures, '1b', ['journal']],
  [withPictures, '1c', ['radioname']],
  [withPictures, '1d', ['radioname']],
  [withPictures, '1e', []],
  [withPictures, 'ff', ofEachMedium],
  [brief, '19', ['outeradtype']],
])('%s shows the medium of type …%s', async (layout, type, keys) => {
  const { shown } = await openLayout(form, layout, { main: { puttype: `8a8ad0a039b8615c0139bd3c835307${type}` } })
  expect(shown().filter(key => ofEachMedium.includes(key))).toEqual(keys)
})

it('numbers the links of each row anew, and saves none', async () => {
  const uf_adputon_ext = [
    { id: '1', ggw1: '/upload/2024-05-01/a.jpg,short' },
    { id: '2', ggw1: '/upload/2024-05-02/b.jpg' },
  ]
  const { formData, submit, saved } = await openLayout(form, withPictures, { main: { reason: '户外广告' }, tables: { uf_adputon_ext } })
  expect(formData.ggw1_fj111.match(/(?<=">)[^<]+/g)).toEqual([
    '1、2024-05-01 SFA广告效果图一栏1.jpg',
    '2、 SFA广告效果图一栏2.jpg',
    '1、2024-05-02 SFA广告效果图一栏1.jpg',
  ])
  expect([formData.ggw1_fj222, await submit(), saved]).toEqual(['', true, []])
})

it('lets no id break out of its link', async () => {
  vi.spyOn(Date, 'now').mockReturnValue(1714521600000)
  const { formData } = await openLayout(form, withPictures, { tables: { uf_adputon_ext: [{ id: '1', ggw2: `/a&b=图/'"><img>` }] } })
  expect(formData.ggw1_fj222).toBe(
    '<a href="https://office.example/app/sale/showpicture.jsp?type=1&amp;v=1714521600000&amp;' +
      `imageid=%2Fa%26b%3D%E5%9B%BE%2F'%22%3E%3Cimg%3E">1、&quot;&gt;&lt;img&gt; SFA广告效果图二栏1.jpg</a><br/>`,
  )
})
