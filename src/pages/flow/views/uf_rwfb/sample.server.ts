import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  lookupsOnlyFill: true,
  main: {
    biaoti: '梅雨季墙面防霉指南',
    neirong: '<p>梅雨将至，墙角发霉怎么办？先除霉，再封底，最后刷两遍防霉面漆，三步还你一面干净的墙。</p>',
    seclevel: '',
    higherlevel: '',
    curauditor: '',
  },
  choices: { wenantype: { 'product-article': '产品软文', 'brand-article': '品牌软文' } },
}
