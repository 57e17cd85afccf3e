import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { lzyy: '家庭原因，回老家发展。', lzmt: '已面谈，本人去意已定；手上的小区和油工资源月底前交给店长。' },
  choices: { lzry: { guide: '何小燕' } },
}
