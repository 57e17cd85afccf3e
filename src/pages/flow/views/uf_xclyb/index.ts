import { defineForm, field, minLength } from '@/flow'

/** Describes a problem that calls for an improvement. */
export default defineForm('uf_xclyb', { myyj: field.longText('改善问题描述') })
  .outline()
  .workflow('8a8acee272300bbd017234d59d7155ce', '问题改善', {
    '8a8acee27b37e003017b38072b430f70': {
      edit: ['myyj'],
      submitBefore: minLength('myyj', 10, '改善问题描述字数不能少于10个字!'),
    },
    '8a8acee272300bbd017234c568335033': {},
    '8a8acee272300bbd017234c74c6e509a': {},
    '8a8acee272300bbd017234cd70ca5313': {},
    '8a8acee272300bbd017234cfc5755560': {},
    '8a8acee27b37e003017b382824021523': {},
    '8a8acee27b37e003017b382d6b7d1837': {},
    '8a8acee27b37e003017b383128391abc': {},
    '8a8acee2821ad62801821f6de43734a8': {},
    '8a8acee2821f810901821f8a26160f69': {},
    '8a8acee2821f810901821f92d7841264': {},
  })
