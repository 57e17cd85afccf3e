import { assumed, defineForm, field, pick } from '@/flow'
import { criteria, scoreNotes } from '../shared/improvement'

const withoutNotes = { hide: scoreNotes }

/** Scores a best practice, and decides whether it is promoted. */
export default defineForm('uf_bpgeneralize', {
  ...assumed(criteria),
  ...pick(criteria, ...scoreNotes),
  directorresult: field.select('总监评定是否推广'),
  isextended: field.select('是否推广'),
})
  .outline({ practicename: field.text('最佳实践名称'), practicedescription: field.longText('实践描述') })
  .workflow('8a8acee272ff12330172ff9f1d9a15ad', '最佳实践推广')
  .layouts({
    '8a8acee273040c270173051efd052fbc': withoutNotes,
    '8a8acee27318d042017325076121733c': withoutNotes,
    '8a8acee27318d042017325137a1a73c3': withoutNotes,
    '8a8acee27318d0420173251c53b174a5': withoutNotes,
    '8a8acee27318d04201732524c2537546': withoutNotes,
    '8a8acee27318d04201732534e37d75e5': {},
    // The director's result.
    '8a8acee27318d042017325383a937637': {
      ...withoutNotes,
      edit: ['directorresult'],
      submitBefore: ({ formData, fill }) => fill({ isextended: formData.directorresult, isextended_name: formData.directorresult_name }),
    },
    '8a8acee2734af28301734b3cf1c10ff7': withoutNotes,
  })
