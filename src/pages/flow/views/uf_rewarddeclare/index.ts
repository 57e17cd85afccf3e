import { defineForm, field, showBy } from '@/flow'

const [forRequest, forFactory] = ['8a8acee272502fbb017250578d31193f', '8a8acee2725f1d620172630dfd8c54d4'] as const

const declaration = defineForm('uf_rewarddeclare', {
  rewardtype: field.select('奖励类型'),
  relateflow: field.request('相关流程'),
  factory: field.department('工厂'),
}).outline({ rewardamount: field.money('奖励金额') })

/** Declares a reward which, by its type, is for another request or for a factory. */
export default declaration.provisional().workflow('reward-declaration', '奖励申报', {
  'reward-type': {
    task: '按奖励类型查看关联流程或工厂',
    doAfterGetData: showBy('rewardtype', { [forRequest]: 'relateflow', [forFactory]: 'factory' }),
  },
})
