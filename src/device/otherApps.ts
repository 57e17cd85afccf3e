import { device } from '.'

const longestStart = 2500

/** Starts the app that takes this address. The system gives no answer: an app has started when ours loses the screen. */
export const startApp = (address: string) =>
  new Promise<void>((resolve, reject) => {
    const done = new AbortController()
    const late = setTimeout(() => {
      done.abort()
      reject(new Error('应用没有响应'))
    }, longestStart)
    function started() {
      done.abort()
      clearTimeout(late)
      resolve()
    }
    document.addEventListener('visibilitychange', started, { signal: done.signal })
    // The system may first ask the user whether to open it.
    window.addEventListener('blur', started, { signal: done.signal })
    device.openAddress(address)
  })
