import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { place: '成都工厂成品仓库', content: '屋面钢梁锈蚀，拟加固并重涂防火涂料。', reason: '年度建筑安全检查发现隐患' },
}
