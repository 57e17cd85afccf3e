import { defineForm, field } from '@/flow'

/** Asks for the risks of a major project to be assessed. */
export default defineForm('uf_zdxmfxpg', {
  sjdept: field.department('申请部门'),
  zcdept: field.record('支持部门', '8a8ad0a03c23495e013c23b596d30aeb'),
  xmbjzk: field.longText('项目背景与概况'),
  jxfxby: field.longText('进行风险评估的必要性'),
  xwpgsj: field.date('希望进行风险评估的启动时间'),
  xwcj: field.date('希望报告出具时间'),
  sfcxpg: field.yesNo('是否需要评估', 'staff'),
}).workflow('8a8acee2744a715101744ccae7405189', '重大项目风险评估流程', {
  '8a8acee2744a715101744cc96ca15124': { hide: ['sfcxpg'] },
  '8a8acee2748b87b201748bba13a1058e': { hide: ['sfcxpg'], edit: ['sjdept', 'zcdept', 'jxfxby', 'xwpgsj', 'xwcj'] },
  '8a8acee2754b9ad901754e891af764eb': {
    show: ['sjdept', 'xmbjzk', 'jxfxby', 'xwpgsj', 'xwcj', 'zcdept'],
    edit: ['sjdept', 'xmbjzk', 'jxfxby', 'xwpgsj', 'xwcj', 'zcdept'],
  },
  '8a8acee27476f86501747716baac409d': { edit: ['sjdept!', 'zcdept!', 'xmbjzk!', 'jxfxby!', 'xwpgsj!', 'xwcj!', 'sfcxpg!'] },
  '8a8acee2744a715101744cc9dafe512b': {},
})
