import { appConfig } from '.'

/** The company's other apps, each with the code that installs it. */
export const appStoreList = [
  { name: '云桥客户通', codeImg: `${appConfig.assetsPath}/qrcode-customer.svg`, tips: '扫码安装，经销商下单与对账' },
  { name: '云桥学堂', codeImg: `${appConfig.assetsPath}/qrcode-school.svg`, tips: '扫码安装，在线培训与考试' },
]
export const appStoreBanner = `${appConfig.assetsPath}/store_banner.svg`
