import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { title: '二车间研磨设备验收', reason: '设备已安装调试，连续试运行72小时正常' },
  tables: {
    uf_assets_projectsub: [
      { assetname: '卧式砂磨机', model: '50L', quantity: 2 },
      { assetname: '高速分散机', model: '37kW', quantity: 1 },
    ],
  },
  layouts: {
    '8a8acee272b57a330172b73d5573392f': {
      main: { acceptancetype: '8a8acee272987b8e01729b9a309255bc', title: '成品仓库屋面防水工程验收', reason: '工程已完工，淋水试验无渗漏' },
    },
  },
  choices: {
    acceptancetype: { '8a8acee272987b8e01729b9a309255bb': '固定资产验收', '8a8acee272987b8e01729b9a309255bc': '工程项目验收' },
    acceptanceflag: { passed: '验收合格', failed: '验收不合格' },
  },
}
