import { currentReviewer, defineForm, field, keysOf, showWhen } from '@/flow'

const activityItems = [
  '8a8ad0a03b2c28a5013b3a84298d0b97',
  '8a8ad0a03b2c28a5013b3a7346010954',
  '8a8acee2766efb2d01766f73529850fa',
  '8a8acee2766efb2d01766f7335c14bc0',
]
const meetingItems = [
  '8a8ad0a03b2c28a5013b3a8477bd0ba1',
  '8a8ad0a03b2c28a5013b3a84ad060bab',
  '8a8ad0953fbd0f7e013fc676f98d3454',
  '8a8ad0f851ebeb0c015215d142d90345',
  '8a8acee2766efb2d01766f73531f5113',
  '8a8acee2766efb2d01766f7353a8512c',
  '8a8acee2766efb2d01766f7354215145',
  '8a8acee2766efb2d01766f7355215177',
]

const meeting = {
  meettype: field.select('会议类型'),
  citylevel: field.select('城市级别'),
  eatperson: field.integer('用餐人数'),
  eatstandard: field.money('用餐标准'),
  needstay: field.select('是否需要住宿'),
  rjzsbz: field.money('人均住宿标准'),
  totalfoodfee: field.money('餐费合计'),
  totalzsfee: field.money('住宿费合计'),
  rentfee: field.money('场地租赁费'),
  needtotalmoney: field.money('所需总金额'),
}

/** Applies for a general fee against a budget item, before it is spent. */
export default defineForm('uf_generalfeeapply', {
  budgetmemu: field.select('预算项目'),
  activityamount: field.money('活动金额'),
  ...meeting,
  curauditor: field.person('当前审批人'),
  higherlevel: field.text('审批人上级'),
})
  .outline({ applyamount: field.money('申请金额') })
  .workflow('8a8ad0a03b6033cb013b63b3e7650388', '一般费用申请', {
    '*': {
      hide: ['curauditor', 'higherlevel'],
      doAfterGetData: [showWhen('budgetmemu', activityItems, 'activityamount'), showWhen('budgetmemu', meetingItems, keysOf(meeting))],
    },
    '8a8acee273fbe6de0173fc57efa6175a': { doAfterGetData: currentReviewer('curauditor', 'higherlevel', 'higherLevelM') },
    'read-only': { task: '只读查看' },
  })
