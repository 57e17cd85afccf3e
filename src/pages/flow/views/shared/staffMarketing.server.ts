/** What the samples say of a lead that an employee brought in. */
export const introduced = {
  businessprief: '同学任职的物业公司计划翻新小区外墙，约 1.8 万平方米，希望近期上门勘查。',
  reason: '员工介绍的业务，请安排承接。',
  notakeexp: '',
  projectnum: '约 18000 平方米',
  competitors: '两家本地涂料厂',
  advantage: '本地有施工队伍，同类小区已有样板工程。',
}
export const projects = { 'lead-lakeside': '翠湖小区外墙翻新', 'lead-school': '第二中学教学楼涂装' }
