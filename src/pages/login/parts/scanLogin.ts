import { device, NotSupported } from '@/device'
import { navigateTo, toast } from '@/runtime'
import { readAddress } from '@/runtime/stack'

const confirmation = 'pages/login/scanCodeLogin'

/** Reads the code on another system's screen with the camera, and asks whether to sign in there. */
export async function scanLogin() {
  let text = ''
  try {
    text = await device.scanCode()
  } catch (fault) {
    if (fault instanceof NotSupported) toast(fault.message)
    return
  }
  const { route, query } = readAddress(text.slice(text.indexOf('#')))
  if (route === confirmation) await navigateTo(`/${confirmation}`, query)
  else toast('未识别到登录二维码')
}
