import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    description: ['为灌装车间增配两台标签打印机并接入仓储系统', '为实验室电脑安装测色软件并连接分光测色仪'],
    reason: '现有设备已不能满足旺季的使用需要',
  },
}
