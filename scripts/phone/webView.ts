import { copyChanged, replace } from './change'

/*
 * The plugin that shows web pages hands what the user allowed to the app (position, camera, microphone) to every page, and opens any
 * address of another app for it. The projects get a copy that does so for the company's own pages alone, as a browser would.
 */
const plugin = '@capgo/inappbrowser'
export const sources = {
  android: `${plugin}/android/src/main/java/ee/forgr/capacitor_inappbrowser/WebViewDialog.java`,
  ios: `${plugin}/ios/Sources/InAppBrowserPlugin/WKWebViewController.swift`,
}

export function guardAndroid(java: string, origins: string[]): string {
  const known = `
    private static boolean isCompanyPage(String origin) {
        return java.util.Arrays.asList(${origins.map(origin => JSON.stringify(origin)).join(', ')}).contains(origin.replaceAll("/$", ""));
    }
`
  const refused = `
                    if (!isCompanyPage(request.getOrigin().toString())) {
                        request.deny();
                        return;
                    }`
  const open = `Intent.parseUri(url, Intent.URI_INTENT_SCHEME);
                                intent.addCategory(Intent.CATEGORY_BROWSABLE);
                                intent.setComponent(null);
                                intent.setSelector(null);`
  let text = replace(java, /(?<=public class WebViewDialog extends \w+ \{\n)/, known)
  text = replace(text, /(?<=void onPermissionRequest\(final PermissionRequest request\) \{)/, refused)
  text = replace(text, /callback\.invoke\(origin, true, false\)/, 'callback.invoke(origin, isCompanyPage(origin), false)')
  return replace(text, /Intent\.parseUri\(url, Intent\.URI_INTENT_SCHEME\);/, open)
}

/** There the system asks the user for each page. */
export const guardIos = (swift: string) => replace(swift, /(?<=requestGeolocationPermissionFor[^}]*decisionHandler\()\.grant/, '.prompt')

export const copyGuarded = (modules: string, origins: string[]) =>
  copyChanged(modules, plugin, { [sources.android]: java => guardAndroid(java, origins), [sources.ios]: guardIos })
