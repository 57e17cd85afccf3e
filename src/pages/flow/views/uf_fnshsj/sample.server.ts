import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { reason: '甲方要求提供外立面排板深化图' },
  choices: {
    shcl: {
      '8a8acee26dce1328016de1f606614247': '一体板',
      '8a8acee26dce1328016de1f606614248': '涂料',
      '8a8acee26dce1328016de1f606614249': '装饰线条',
      '8a8acee2721afa3601722bc14f0a7a32': '保温板',
    },
  },
}
