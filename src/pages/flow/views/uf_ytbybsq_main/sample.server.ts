import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { title: '保温装饰一体板样板申请', ybsum: 720, reason: '甲方选样，需要三种饰面各两块' },
  choices: { proname: { 'riverside-facade': '滨江花园二期外墙工程' } },
}
