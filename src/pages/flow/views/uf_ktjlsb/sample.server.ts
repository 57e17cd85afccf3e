import type { Sample } from '@gateway/sample'

const topic = '降低乳胶漆灌装损耗'

export const sample: Sample = {
  main: { projectname: topic, japroname: topic, bonus: 4000, bonussure: '' },
  layouts: { '8a8acee2725a710f01725df316024ef6': { main: { bonussure: 4000 } } },
  choices: { factory: { pingtang: '平塘工厂', sichuan: '四川工厂' }, jano: { filling: 'KTJA00318' } },
}
