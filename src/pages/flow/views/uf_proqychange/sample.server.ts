import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { remark: '原区域经理调岗，在跟项目移交新负责人。' },
  tables: {
    uf_prochangeqy: [
      { xuhao: '1', cishu: 1 },
      { xuhao: '2', cishu: 2 },
    ],
  },
  choices: { ymanager: { former: '赵志刚' } },
}
