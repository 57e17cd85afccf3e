import { defineForm, field } from '@/flow'

/** Decides what happens to delivered goods that failed inspection. */
export default defineForm('uf_stock_fail', {})
  .outline({ suppname: field.text('供应商名称'), material: field.text('物料名称'), defect: field.longText('不合格情况') })
  .workflow('8a8ad0a03af3785a013af79b0da81cde', '来料不合格处理', {
    '8a8acee2730a6a4401730d065717570d': {},
    '8a8acee2730a6a4401730d06fb8d5749': {},
    '8a8acee274b0af590174b366ebab4ed2': {},
    '8a8acee274b0af590174b36d99ed536b': {},
    '8a8acee28123977d01813441e4254e0e': {},
    '8a8acee28138d1cd0181396dae9c01ec': {},
    '8a8ad05e3f79af2a013f7f4b4fd73284': {},
    '8a8ad09d3f79add8013f7a6d4a83126f': {},
    '8a8ad09d3f79add8013f7a6e141812f1': {},
    '8a8ad0a03af3785a013af79828ff1c96': {},
    '8a8ad0a03af3785a013af7988db41cb9': {},
    '8a8ad0a03af3785a013af7a4def61ddf': {},
    '8a8ad0a03af3785a013af7a5296d1e02': {},
    '8a8ad0a03af3785a013af7a54a721e25': {},
    '8a8ad0f864efd27d0164f881629861ca': {},
  })
