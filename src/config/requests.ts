/** Which list a request belongs to: to-do, handled, finished, own. */
export type FlowType = '1' | '2' | '3' | '4'

/** The lists of requests by their type. */
export const flowTypeCfg = {
  1: { api: 'getApprovalTodoList', title: '待办事项' },
  2: { api: 'getApprovalDoneList', title: '已办事项' },
  3: { api: 'getApprovalEndList', title: '办结事项' },
  4: { api: 'getMyFlowList', title: '我的流程' },
} as const satisfies Record<FlowType, { api: string; title: string }>

/** What is said of a request that was handled. */
export const flowSubmitBackType: Record<string, { msg: string; type?: 'success' | 'warning' | 'error' }> = {
  submit: { msg: '提交完成！' },
  backFlow: { msg: '已退回！', type: 'error' },
  deleteFlow: { msg: '删除成功！', type: 'error' },
}

/** The workflows of leave; the first is the one that the staff start on the phone. */
export const leaveWorkflows = ['8a8ad0a03975991a0139759fc3a20002', '8a8ad0a039765e14013990b1498f296c'] as const
