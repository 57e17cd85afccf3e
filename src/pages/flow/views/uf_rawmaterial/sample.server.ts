import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { material: '金红石型钛白粉', suppname: '四川攀岭钛业有限公司', reason: '外墙涂料新配方需要引入该原料。' },
}
