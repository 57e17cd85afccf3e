import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { threepartyname: '南京金陵建筑安装有限公司', legalperson: '周建国', mainsale: '外墙涂装及保温工程施工' },
}
