/*
 * Builds the addresses of the app's own SVG pictures once, at import, so `appConfig.assetsPath`
 * has to be final before this module runs.
 */
import { appConfig } from '.'

const picture = (file: string) => `${appConfig.assetsPath}/${file}.svg`

/** The app's own pictures. */
export const $Img = {
  headImg: picture('head'),
  logo: picture('logo'),
  defaultImg: picture('nodata_2'),
  organizationIcon: picture('folder4'),
  employeeIntroBanner: picture('employ_banner'),
  guideBanner: picture('guide_banner'),
  modalImg: picture('modal'),
  update: picture('update'),
  qrcodeTest: picture('qrcode-test'),
  qrcodeProd: picture('qrcode-prod'),
}
