import { appName } from './constants'
import { $Img } from './images'

/** Name, logo and colours of the app. */
export const $SettingCfg = { appName, appLogo: $Img.logo, appColor: '#39b54a', iconColor: '#aaaaaa' }
