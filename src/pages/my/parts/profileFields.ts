import type { UserInfo } from '@/utils/replies'

/** What the user sees of his own record. A mobile number changes on a page of its own, after its code. */
export const profileFields: { key: keyof UserInfo; title: string; editable?: true; path?: string }[] = [
  { key: 'objname', title: '姓名' },
  { key: 'objno', title: '工号' },
  { key: 'genderDesc', title: '性别' },
  { key: 'extrefobjfield12Desc', title: '部门' },
  { key: 'mainstationDesc', title: '岗位' },
  { key: 'tel2', title: '手机号', path: '/pages/my/set/resetPhoneStepI' },
  { key: 'tel1', title: '办公电话', editable: true },
  { key: 'email', title: '邮箱', editable: true },
]
