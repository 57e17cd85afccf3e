import { anyOf, defineForm, field, showBy } from '@/flow'

/** The drawings that each option of `shcl` calls for. */
const showDrawings = showBy('shcl', {
  '8a8acee26dce1328016de1f606614247': ['jzsgt', 'jgsgt'],
  '8a8acee26dce1328016de1f606614249': ['jzsgt', 'jzmx'],
  [anyOf('8a8acee26dce1328016de1f606614248', '8a8acee2721afa3601722bc14f0a7a32')]: 'jzsgt',
})

/** Has the drawings of a project worked out in detail. */
export default defineForm('uf_fnshsj', {
  shcl: field.select('深化材料'),
  jzsgt: field.files('建筑施工图'),
  jgsgt: field.files('结构施工图'),
  jzmx: field.files('建筑模型'),
})
  .outline()
  .workflow('8a8acee26dce1328016de200c0a84863', '方案深化设计申请', {
    '*': { doAfterGetData: showDrawings },
  })
