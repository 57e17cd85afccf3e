/** The approval panel's buttons in their order; the flags are the server's, and a page may take a button away. */
export const approveBtnList = [
  { key: 'back', name: '退回', color: 'plain', flag: 'showBackBtnFlag' },
  { key: 'delete', name: '删除', color: 'danger', flag: 'showDeleteBtnFlag' },
  { key: 'forward', name: '转发', color: 'plain', flag: 'showForwardBtnFlag' },
  { key: 'collect', name: '收藏', color: 'plain', flag: 'showCollectBtnFlag' },
  { key: 'submit', name: '提交', color: 'primary', flag: 'showSubmitBtnFlag' },
] as const
export type ApproveButton = (typeof approveBtnList)[number]['key']
export type ButtonFlags = Partial<Record<(typeof approveBtnList)[number]['flag'], string>>

export const flowTabList = ['表单', '审批']
