import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { reason: '上传样板墙及节点做法照片' },
  choices: { xmdl: { paint: '涂料工程', insulation: '保温工程' } },
}
