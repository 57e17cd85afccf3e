export const projects = { 'elastic-coating': '高耐候弹性外墙涂料开发', 'odourless-paint': '净味抗甲醛内墙漆升级' }

export const notebookLines = [
  { testitem: '耐洗刷性', standard: '≥6000次', result: '8200次，漆膜未破损' },
  { testitem: '对比率', standard: '≥0.95', result: '0.96' },
]
