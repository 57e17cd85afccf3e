import type { Sample } from '@gateway/sample'
import { projects } from '../shared/research.server'

export const sample: Sample = {
  main: { title: '外墙弹性涂料耐沾污性改进', planwork: '筛选三种疏水助剂，完成两轮耐沾污对比试验', reason: '项目进入配方优化阶段' },
  choices: { projectname: projects },
}
