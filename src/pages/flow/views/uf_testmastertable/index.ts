import { defineForm, field } from '@/flow'

/** Has a product tested in the laboratory. */
export default defineForm('uf_testmastertable', {})
  .outline({ proname: field.text('产品名称'), testitem: field.longText('测试项目') })
  .workflow('8a8ad0944602b91b0146127f6aa30285', '产品测试', {
    '8a8ad0944602b91b01461248d2bf4953': {},
    '8a8ad0944602b91b0146124946974966': {},
    '8a8ad0944602b91b01461292580906df': {},
    '8a8ad0995f138058015f6c167e094356': {},
    '8a8ad0995f138058015f6c1b11e64568': {},
    '8a8ad0995f138058015f6c1e031b4643': {},
  })
