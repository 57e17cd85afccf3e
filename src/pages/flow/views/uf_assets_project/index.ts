import { decisive, defineForm, field, type PageOf } from '@/flow'

const [asset, project] = ['8a8acee272987b8e01729b9a309255bb', '8a8acee272987b8e01729b9a309255bc']
const titles: Record<string, string> = { '': '固定资产/工程项目验收报告', [asset]: '固定资产验收报告', [project]: '工程项目验收报告' }

const report = defineForm('uf_assets_project', {
  acceptancetype: field.select('验收类型'),
  acceptanceflag: field.select('资产验收情况'),
  uf_assets_projectsub: field.table(
    '验收资产明细',
    decisive({ assetname: field.text('资产名称'), model: field.text('规格型号'), quantity: field.integer('数量') }),
  ),
}).outline()

/** Only the report on an asset has a list of assets. Its rows stay on the server. */
function showByType({ formData: { acceptancetype }, show, setRows, title }: PageOf<typeof report>) {
  const named = titles[acceptancetype]
  if (!named) return
  title(named)
  show(['acceptanceflag', 'uf_assets_projectsub'], acceptancetype === asset)
  if (acceptancetype !== asset) setRows('uf_assets_projectsub', [])
}

/** Reports that a fixed asset, or a building project, was accepted. */
export default report.workflow('8a8acee272972d25017297d103f00ef8', titles['']!, {
  '*': { doAfterGetData: showByType },
  '8a8acee272972d25017297c823b40c8a': {},
  '8a8acee272972d25017297c9bb4c0db9': {},
  '8a8acee272b57a330172b73d5573392f': {},
  '8a8acee2730a6a4401730f979690581f': {},
  '8a8acee27f53b720017fbff940c65ac8': {},
})
