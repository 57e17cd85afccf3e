import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { projectname: '缩短砂磨机换色清洗时间', bonus: 800, gsxy: 36000, jadesc: '加装快接管路后，单次换色由50分钟缩短至28分钟' },
  choices: {
    gslx: { efficiency: '效率改善', quality: '质量改善', cost: '成本改善' },
    factory: { pingtang: '平塘工厂', sichuan: '四川工厂' },
  },
}
