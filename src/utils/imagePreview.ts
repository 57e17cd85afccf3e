import { showImagePreview } from 'vant'
import { coverPages } from '@/runtime/overlays'

/** Shows a picture over the whole page. */
export function previewImage(url: string): void {
  const closed = coverPages(() => preview.close())
  const preview = showImagePreview({ images: [url], closeable: true, showIndex: false, closeOnPopstate: false, onClose: closed })
}
