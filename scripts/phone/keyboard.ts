import { copyChanged, replace } from './change'

/*
 * From Android 15 on, an app reaches to the edges of the screen, and its shell leaves room for the system's bars alone: the keyboard would
 * lie over the page. The projects get a copy of the shell that makes room for it, too.
 */
const shell = '@capacitor/android'
export const shellSource = `${shell}/capacitor/src/main/java/com/getcapacitor/CapacitorWebView.java`

export const standAboveKeyboard = (java: string) =>
  replace(java, /(?<=getInsets\()(?=WindowInsetsCompat)/, 'WindowInsetsCompat.Type.ime() | ')

export const copyShell = (modules: string) => copyChanged(modules, shell, { [shellSource]: standAboveKeyboard })
