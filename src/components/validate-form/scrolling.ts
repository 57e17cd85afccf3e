import { nextTick } from 'vue'

const nextFrame = () => new Promise(resolve => requestAnimationFrame(resolve))

/** Scrolls to what is about to be drawn. */
export async function bringIntoView(find: () => Element | null | undefined, block: ScrollLogicalPosition) {
  await nextTick()
  // Rows take their real height only once they are near the screen, which moves it again.
  for (let look = 0; look < 3; look++) {
    find()?.scrollIntoView({ block, inline: 'nearest' })
    await nextFrame()
  }
}
