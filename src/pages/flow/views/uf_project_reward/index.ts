import { defineForm, field } from '@/flow'

/** A reward for a project. */
export default defineForm('uf_project_reward', {})
  .outline({ projectname: field.text('项目名称'), amount: field.money('奖励金额') })
  .workflow('8a8ad0de65a6e4be0165a86939797d98', '项目奖励申请')
