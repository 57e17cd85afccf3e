import { defineForm, field, showBy } from '@/flow'

const withMaterial = '8a8ad0de67253bec0167295115f8233b'
const withoutMaterial = '8a8ad0de67253bec0167295115f7233a'

const material = ['clfklbl', 'clf', 'sfdz'] as const
const advance = ['dzbl', 'dzje'] as const

const byContracting = <K extends string>(keys: readonly K[]) =>
  ({ doAfterGetData: showBy('cbfs', { [withMaterial]: keys, [withoutMaterial]: [] }, 'keep') }) as const
const allByContracting = byContracting([...material, ...advance])
const materialByContracting = byContracting(material)

/** Asks to work on a project together with a partner. */
export default defineForm('uf_cooperate', {
  cbfs: field.select('承包方式'),
  clfklbl: field.number('材料费扣留比例'),
  clf: field.money('材料费'),
  sfdz: field.select('是否垫资'),
  dzbl: field.number('垫资比例'),
  dzje: field.money('垫资金额'),
})
  .outline({ projectname: field.text('项目名称'), customer: field.text('合作单位'), contractamt: field.money('合同金额') })
  .workflow('8a8ad0de67253bec0167298469f77edf', '项目合作申请')
  .workflow('8a8acee272b57a330172bb1bfe29068c', '项目合作申请')
  .layouts({
    '8a8acee272b57a330172bb17d92005ef': allByContracting,
    '8a8acee272b57a330172bafa8b5500cd': allByContracting,
    '8a8acee272b57a330172bb2a044e0712': allByContracting,
    '8a8ad0de67253bec016729cf538f5b9e': materialByContracting,
    '8a8ad0de67253bec0167298ddd9b074d': materialByContracting,
    '8a8ad0de67253bec016729d542ba5cae': materialByContracting,
  })
