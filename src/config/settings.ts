/** The company's colour, with a darker shade for words and a light one for grounds. The styles know them as `--green` and its shades. */
export const $SettingCfg = { appColor: '#39b54a', darkColor: '#009438', lightColor: '#eaf7ec' }
