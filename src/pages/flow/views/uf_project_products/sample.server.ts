import type { Sample } from '@gateway/sample'
import { boardReport } from '.'

export const sample: Sample = {
  main: {
    projectname: '滨江花园二期外墙工程',
    fuliao: '锚固件、粘结砂浆、密封胶',
    dryremark: '腻子干燥24小时后涂刷底漆。',
    reason: '按甲方的外墙做法确定配套产品',
  },
  choices: {
    reporttype: { paints: '涂料项目', [boardReport]: '一体板项目' },
    niziproduct: { putty: '外墙柔性腻子' },
    diqiproduct: { primer: '抗碱封闭底漆' },
    zcqiproduct: { middle: '弹性中层漆' },
    mianqiproduct: { top: '弹性外墙涂料' },
    zmqiproduct: { finish: '耐候罩面清漆' },
    yitibanid: { board: '岩棉保温装饰一体板' },
  },
}
