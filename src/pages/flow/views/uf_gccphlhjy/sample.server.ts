import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { title: '真石漆砂子级配优化', content: '调整彩砂级配，减少喷涂时的落砂，每平方米可节省约0.3公斤', reward: 500 },
  layouts: { '8a8ad0995ebc6d2f015ebd488e6414e9': { main: { reward: '' } } },
  choices: { cplx: { 'stone-paint': '真石漆', 'texture-paint': '质感涂料' } },
}
