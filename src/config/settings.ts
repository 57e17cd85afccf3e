/**
 * The company's colour, with a darker shade for words and a light one for grounds. The styles know them as `--green` and its shades.
 * Words on the light ground, and white ones on the dark shade, keep a contrast of 4.5.
 */
export const $SettingCfg = { appColor: '#39b54a', darkColor: '#007d2e', lightColor: '#eaf7ec' }
