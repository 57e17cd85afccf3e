/** Lists that several of the document forms offer. */
export const documents = {
  travelRules: '差旅费管理制度（2.1版）',
  solventStorage: '溶剂储存安全操作规程',
  colourStandard: '外墙涂料调色作业指导书',
}
export const approvalTypes = { inTurn: '依次审批', together: '会签审批' }
export const relatedCustomers = { dealer: '苏州宏彩建材有限公司', builder: '南京锦城装饰工程有限公司' }
