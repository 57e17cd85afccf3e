import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { content: '供货范围增加7号楼、8号楼，单价不变。', reason: '甲方增加两栋楼的供货范围' },
  words: { 合同名称: ['滨江花园外墙涂料直销合同'] },
}
