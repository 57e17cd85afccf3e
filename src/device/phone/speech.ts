import { SpeechRecognition } from '@capacitor-community/speech-recognition'
import { waitingBox } from '@/runtime/dialogs'

const longestWait = 8000
const pause = 1500

/** What the user says until he pauses; empty when he says nothing. */
export async function speechToText(): Promise<string> {
  const { speechRecognition } = await SpeechRecognition.requestPermissions()
  if (speechRecognition !== 'granted') return ''
  let heard = ''
  let end = () => {}
  const ended = new Promise<void>(resolve => (end = resolve))
  let late = setTimeout(end, longestWait)
  const listener = await SpeechRecognition.addListener('partialResults', ({ matches }) => {
    heard = matches[0] || heard
    clearTimeout(late)
    late = setTimeout(end, pause)
  })
  waitingBox.show('请说话')
  try {
    await SpeechRecognition.start({ language: 'zh-CN', partialResults: true, popup: false })
    await ended
    await SpeechRecognition.stop()
    return heard
  } finally {
    clearTimeout(late)
    waitingBox.hide()
    void listener.remove()
  }
}
