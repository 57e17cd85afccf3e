import { cascade, defineForm, field } from '@/flow'

const jobPaths = '8a8acee272c501bf0172c55ef3fc0de8'

const change = defineForm('uf_hrm_jobpath', {
  newjobpath1: field.select('新职业通道', jobPaths),
  newjobpath2: field.select('新职业序列', jobPaths),
  newjobpath3: field.select('新职业子序列', jobPaths),
}).outline()

const watchNewjobpath1 = cascade('newjobpath1', ['newjobpath2'])

/** Sets an employee on a new job path, chosen level by level. */
export default change.provisional().workflow('job-path', '职业通道调整', {
  'job-path': {
    task: '选择新的职业通道、序列和子序列',
    edit: ['newjobpath1', 'newjobpath2', 'newjobpath3'],
    watchers: { newjobpath1: watchNewjobpath1, newjobpath2: cascade('newjobpath2', ['newjobpath3']) },
  },
})
