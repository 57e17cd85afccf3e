import { device } from '.'

const longestStart = 2500

/** Starts the app that takes this address. The system gives no answer: an app has started when ours loses the screen. */
export const startApp = (address: string) =>
  new Promise<void>((resolve, reject) => {
    const late = setTimeout(() => {
      end()
      reject(new Error('应用没有响应'))
    }, longestStart)
    function started() {
      end()
      resolve()
    }
    function end() {
      clearTimeout(late)
      document.removeEventListener('visibilitychange', started)
      window.removeEventListener('blur', started)
    }
    document.addEventListener('visibilitychange', started)
    // The system may first ask the user whether to open it.
    window.addEventListener('blur', started)
    device.openAddress(address)
  })
