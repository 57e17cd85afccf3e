import { appConfig } from '.'

const picture = (file: string) => `${appConfig.assetsPath}/${file}.svg`

/** The common opinions that the top manager is offered for contracts. */
export const bossOpinion = ['同意', '同意，按合同条款严格执行', '请法务再审核', '请重新议价', '请当面汇报', '暂缓签订', '不同意'].map(
  (objvalue, n) => ({ id: String(n + 1), objvalue }),
)

/** The pictures of the app's guide, in order. */
export const guideList = ['home', 'list', 'approve', 'tools', 'mine'].map(name => picture(`guide/${name}`))

/** How to ask the browser for a site's desktop version, by the phone's system. */
export const edgeTutorial = {
  ios: ['guide/edge-ios-1', 'guide/edge-ios-2'].map(picture),
  android: ['guide/edge-android-1', 'guide/edge-android-2'].map(picture),
}
export const edgeIcon = picture('guide/edge')

export interface OtherApp {
  name: string
  /** Its package on Android, and an address that only this app takes. */
  pname: string
  url: string
  /** The address that starts it on iOS, and its id in the App Store. */
  action: string
  appleId: string
}
export const appInfoCfg = {
  edge: {
    name: 'Edge浏览器',
    pname: 'com.microsoft.emmx',
    url: `microsoft-edge:${appConfig.veltomoaPath}`,
    action: `microsoft-edge-${appConfig.veltomoaPath}`,
    appleId: 'id1288723196',
  },
} satisfies Record<string, OtherApp>

/** The pictures of the talk programme. */
export const pavilionHb = picture('pavilion/poster')
export const pavilionBanner = picture('pavilion/banner')
export const pavilionClosed = picture('pavilion/sd')
