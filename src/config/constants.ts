/* Constants that belong to no single area; each area has a file of its own beside this one. */
import { name, version } from './phone.json'

export const appName = name
export const appVersion = version
/** People for whom no watermark is drawn. */
export const watermarkWhiteList: string[] = []
/** The organisation at which the contact book and the pickers start. */
export const ORGANIZATION_ENTRANCE_ID = '2c91a0302a8f38f1012a8f5a01000001'
/** The top manager. */
export const BOSS_HUMRES_ID = '2c91a0302a8f38f1012a8f5a02000001'
/** Asks the object storage for a small picture. */
export const OSS_SUFFIX = '?x-oss-process=image/resize,m_fill,h_80,w_80'
/** Whose app it is: the foot of pages about it. */
export const ownership = ['恒澜达 版权所有', '仅供公司内部使用']
