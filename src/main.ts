import './oldPhones'
import { createPinia } from 'pinia'
import { createApp } from 'vue'
import 'vant/lib/index.css'
import './styles/theme.css'
import './styles/runtime.css'
import App from './App.vue'
import { $SettingCfg } from './config/settings'
import { connectDevice } from './device'
import { catchFaults, launch } from './launch'
import { findStyles } from './runtime/lost'

const { style } = document.documentElement
style.setProperty('--green', $SettingCfg.appColor)
style.setProperty('--green-dark', $SettingCfg.darkColor)
style.setProperty('--green-light', $SettingCfg.lightColor)

const app = createApp(App).use(createPinia())
catchFaults(app)
addEventListener('load', findStyles)
void connectDevice().then(() => {
  app.mount('#app')
  void launch()
})
