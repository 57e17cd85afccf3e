import { defineForm, field } from '@/flow'

/** Pictures of a project's technical work. */
export default defineForm('uf_projtechnipicture', {
  xmdl: field.select('项目大类'),
})
  .outline({ projectname: field.text('项目名称') })
  .workflow('8a8ad0944862cd3d014882a1a1f36566', '项目技术图片上传')
