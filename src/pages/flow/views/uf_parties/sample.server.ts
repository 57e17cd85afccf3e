import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { creatormoney: 330, partormoney: 330, reason: '同赴广州参加涂料展，合住一间' },
  choices: { tocities: { guangzhou: '广州市' } },
}
