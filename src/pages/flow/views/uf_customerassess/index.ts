import { minLength, needRows } from '@/flow'
import { decorationVisitsIn, visitsTold } from '../shared/dealerAssessments'
import { assessment, otherThan, provincialScores, supervisorScores } from './fields'
import { provincialTotal, showNames, supervisorTotal, watchBzpd, watchGspd, watchSqpd, watchZxpd, whenCalledFor } from './rules'

const visitsIn = <T extends string>(table: T) => [table, `${table}.bfnr`] as const
const workTooShort = '行拜访考察工作详细内容不能少于50字'
const opinionTooShort = '行拜访考察内容及评估意见不能少于50字!'

const adhesiveSupervisor = { hide: otherThan.adhesive, edit: ['fbzgpgyj', ...visitsIn('uf_customerassess_fbzg')] } as const
const supervisorOpinion = minLength('fbzgpgyj', 50, '分部主管评估意见不能少于50字')
const provincialOpinion = whenCalledFor('sqpd', minLength('sqjlpgyj', 50, '省区经理评估意见不能少于50字'))
const channelDirector = {
  edit: ['zxpd', 'zxqdbpgyj!', 'zxqdbfj'],
  watchers: { zxpd: watchZxpd },
  submitBefore: whenCalledFor('zxpd', minLength('zxqdbpgyj', 50, '中心渠道部总监评估意见不能少于50字')),
} as const

/** One sales level after the other visits and assesses a dealer of adhesive, waterproof coating or decoration paint. */
export default assessment
  .workflow('8a8acee279f33b8e0179f391170e0186', '经销商拜访评估')
  .workflow('8a8ad095436d041301437aeda10f5a09', '经销商评估')
  .layouts({
    // Adhesive
    '8a8acee279efe0890179effe354a0d09': {
      ...adhesiveSupervisor,
      submitBefore: [
        minLength('fbzgpgyj', 50, '分部主管评估意见不得少于50字'),
        visitsTold('uf_customerassess_fbzg', '胶黏剂分部主管拜访表第', '行拜访考察工作详细内容不得少于50字'),
      ],
    },
    '8a8acee2804521fb018046760719585f': {
      ...adhesiveSupervisor,
      submitBefore: [supervisorOpinion, visitsTold('uf_customerassess_fbzg', '胶黏剂分部主管拜访表第', workTooShort)],
    },
    '8a8acee279efe0890179f004e2151169': {
      hide: otherThan.adhesive,
      edit: ['sqpd', 'sqjlpgyj!', 'sqjlfj', ...visitsIn('uf_customerassess_sqjl')],
      watchers: { sqpd: watchSqpd },
      submitBefore: [...provincialOpinion, visitsTold('uf_customerassess_sqjl', '胶黏剂省区经理拜访表第', workTooShort)],
    },
    '8a8acee279efe0890179efff2bc80e72': {
      hide: otherThan.adhesive,
      edit: [
        'gspd',
        'sybpgyj!',
        'sybfj',
        'uf_customerassess_syb',
        'uf_customerassess_syb.bfrq!',
        'uf_customerassess_syb.ptry!',
        'uf_customerassess_syb.bfnr!',
      ],
      watchers: { gspd: watchGspd },
      submitBefore: whenCalledFor(
        'gspd',
        minLength('sybpgyj', 50, '事业部总经理评估意见不能少于50字'),
        visitsTold('uf_customerassess_syb', '胶黏剂事业部拜访表第', workTooShort),
      ),
    },

    // Waterproof coating
    '8a8acee27f53b720017f6c473e065a61': {
      hide: otherThan.waterproof,
      edit: ['fbzgpgyj', ...visitsIn('uf_customerassess_fbjl2')],
      submitBefore: [
        supervisorOpinion,
        needRows('uf_customerassess_fbjl2', '防水涂料分部主管拜访表不能为空'),
        visitsTold('uf_customerassess_fbjl2', '防水涂料分部主管拜访表第', workTooShort),
      ],
    },
    '8a8acee27f53b720017f6c4731bc56a1': {
      hide: otherThan.waterproof,
      edit: ['sqpd', 'sqjlpgyj!', 'sqjlfj', ...visitsIn('uf_customerassess_sqjl2')],
      doAfterGetData: showNames,
      watchers: { sqpd: watchSqpd },
      submitBefore: [
        ...provincialOpinion,
        needRows('uf_customerassess_sqjl2', '防水涂料省区经理拜访表不能为空'),
        visitsTold('uf_customerassess_sqjl2', '防水涂料省区经理拜访表第', workTooShort),
      ],
    },
    '8a8acee27f53b720017f6c473a8b596b': {
      hide: otherThan.waterproof,
      edit: [
        'bzpd',
        'sybpgyj!',
        'sybfj',
        ...visitsIn('uf_customerassess_syb2'),
        'uf_customerassess_syb2.bfrq',
        'uf_customerassess_syb2.ptry',
      ],
      watchers: { bzpd: watchBzpd },
      submitBefore: whenCalledFor(
        'bzpd',
        minLength('sybpgyj', 50, '事业部经理评估意见不能少于50字'),
        needRows('uf_customerassess_syb2', '防水涂料事业部拜访表不能为空'),
        visitsTold('uf_customerassess_syb2', '防水涂料事业部拜访表第', workTooShort),
      ),
    },

    // Decoration paint
    '8a8acee27f53b720017f6c4754f75ef6': {
      hide: otherThan.decoration,
      edit: [...supervisorScores, ...decorationVisitsIn('uf_customerassess_fbzg3')],
      watchers: supervisorTotal,
      submitBefore: visitsTold('uf_customerassess_fbzg3', '装修漆分部主管拜访表第', opinionTooShort),
    },
    '8a8acee27f53b720017f6c474ecd5dc6': {
      hide: otherThan.decoration,
      edit: decorationVisitsIn('uf_customerassess_sqjl3'),
      submitBefore: visitsTold('uf_customerassess_sqjl3', '装修漆省区经理拜访表第', opinionTooShort),
    },
    '8a8acee27f53b720017f6c472ce0547d': {
      hide: otherThan.decoration,
      edit: decorationVisitsIn('uf_customerassess_dqzj3'),
      submitBefore: whenCalledFor(
        'dqpd',
        needRows('uf_customerassess_dqzj3', '大区评级AA级及以上必须填写拜访子表后再提交!'),
        visitsTold('uf_customerassess_dqzj3', '装修漆大区总监拜访表第', opinionTooShort),
      ),
    },

    // Any product line
    '8a8acee27f53b720017f6c474cd15d66': { edit: provincialScores, watchers: provincialTotal },
    '8a8acee27f53b720017f6c47301e5629': { edit: ['zspgyj'], submitBefore: minLength('zspgyj', 50, '招商经理评估意见不能少于50字') },
    '8a8acee27f53b720017f6c4736ea5875': channelDirector,
    '8a8acee27f53b720017f6c4738aa58ef': channelDirector,
    '8a8acee279f548d90179f5563f560417': {
      edit: ['zxqdbpgyj'],
      label: { zxqdbpgyj: '事业部总经理评估意见' },
      submitBefore: minLength('zxqdbpgyj', 50, '事业部总经理评估意见不能少于50字'),
    },
    '8a8acee279efe0890179effdd08f0ab0': {},
    '8a8acee279efe0890179f005751011cc': {},
    '8a8acee27f53b720017f6c472f3b55ad': {},
    '8a8acee27f53b720017f6c4733b15764': {},
    '8a8acee27f53b720017f6c473c0a59e5': {},
    '8a8acee27f53b720017f6c4741625b22': {},
    '8a8acee27f53b720017f6c47454e5c06': {},
    '8a8acee27f53b720017f6c4749f15cec': {},
  })
