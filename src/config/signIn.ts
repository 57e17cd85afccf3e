import { $Img } from './images'

/** Systems whose sign-in on a desktop screen the phone may confirm, by the kind that their code names. */
export const scanDeviceInfo: Record<string, { name: string; logo: string }> = {
  crm: { name: '客户管理', logo: $Img.logo },
  oa: { name: '协同办公', logo: $Img.logo },
  bpm: { name: '流程中心', logo: $Img.logo },
}

/** Where a single sign-on leads, by the caller's page type. */
export const ssoLoginPage: Record<string, string> = {
  home: '/pages/index/H5Index',
  app: '/pages/index/index',
  todo: '/pages/flow/flowList?type=1',
}
