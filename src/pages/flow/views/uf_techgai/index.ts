import { defineForm, field, isYes, showWhen } from '@/flow'

/** A technical change to plant or equipment. */
export default defineForm('uf_techgai', {
  brandflag: field.yesNo('是否涉及品牌', 'staff'),
  brandname: field.text('品牌名称'),
})
  .outline({ project: field.text('技改项目'), amount: field.money('预算金额') })
  .workflow('8a8ad0944fd5406a014ff32796e35ff8', '技改申请')
  .workflow('8a8acee27cdacc33017cdad1735003c7', '技改申请')
  .layouts({
    '*': { doAfterGetData: showWhen('brandflag', isYes, 'brandname') },
    '8a8ad0944fd5406a014ff2df762a5eaa': { edit: ['brandname!'] },
    '8a8ad0944fd5406a014ff2e102975ef8': {},
    '8a8acee27cda27fd017cdaaa2a143d5b': {},
    '8a8acee27cda27fd017cdab51b543fd6': {},
    '8a8acee27cda27fd017cdab74f1c40ce': {},
    '8a8acee27cda27fd017cdab8ad984102': {},
    '8a8acee27cda27fd017cdaba0fa94147': {},
    '8a8acee27cda27fd017cdabc9e914191': {},
    '8a8acee27cda27fd017cdabdd9b941c3': {},
    '8a8acee27cda27fd017cdabf71cd4281': {},
    '8a8acee27cda27fd017cdac075eb42d1': {},
    '8a8acee27cda27fd017cdac150c44325': {},
    '8a8acee27cda27fd017cdac1a3064356': {},
    '8a8acee27ce0058d017ce3ddba275290': {},
    '8a8acee27ce0058d017ce3de0e0b52d0': {},
    '8a8acee2805f0bd101805f78044d0df7': {},
    '8a8acee280987ca8018098b1894c034c': {},
  })
