import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { changemsg: '<p>成品仓库增设两个装卸平台，雨棚向东延长12米。</p>' },
  layouts: { '8a8acee27e06b8db017e0a6e8b95405f': { main: { drawing: '' } } },
  choices: {
    item: { 'site-chengdu': '成都工厂二期', 'site-guangzhou': '广州工厂立体仓库' },
  },
}
