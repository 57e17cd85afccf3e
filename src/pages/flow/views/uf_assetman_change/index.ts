import { defineForm, field, showWhen, yesNoLists } from '@/flow'

const ofManager = '8a8acee27a3edba5017a40d12f7c1b5a'

/** Changes who keeps assets, or who manages them. */
export default defineForm('uf_assetman_change', {
  checktype: field.select('变更类型'),
  manager: field.person('资产管理员'),
  managedept: field.department('管理部门'),
  oldman: field.person('原保管人'),
  toman: field.person('新保管人'),
  madept: field.department('保管部门'),
  moduleflag: field.yesNo('是否按模块管理', 'staff'),
  muduletype: field.select('模块类型'),
})
  .outline()
  .workflow('8a8acee27a51e3b1017a55b4e1a04aa7', '资产保管人变更', {
    '*': {
      doAfterGetData: [
        showWhen('moduleflag', yesNoLists.staff.yes, 'muduletype'),
        showWhen('checktype', ofManager, ['manager', 'managedept'], ['oldman', 'toman', 'madept']),
      ],
    },
  })
