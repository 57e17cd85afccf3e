import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { title: '新增外墙色号', proname: '弹性外墙涂料', colorno: 'N-2031', reason: '工程指定颜色不在现有色卡内' },
}
