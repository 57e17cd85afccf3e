import { CircleMarker, type LatLngExpression, type Point, bounds } from 'leaflet'
import type { Marker } from './markers'

const pictures = new Map<string, Promise<HTMLCanvasElement>>()

/** A marker's picture, drawn once: a canvas copies pixels much faster than it draws a drawing. */
export function pictureOf({ iconPath, width, height }: Marker): Promise<HTMLCanvasElement> {
  async function draw() {
    const canvas = Object.assign(document.createElement('canvas'), { width: width * 3, height: height * 3 })
    const image = Object.assign(new Image(), { src: iconPath })
    const context = canvas.getContext('2d')!
    try {
      await image.decode()
      context.drawImage(image, 0, 0, canvas.width, canvas.height)
    } catch {
      // A dot will do until the picture comes another time.
      pictures.delete(iconPath)
      context.arc(canvas.width / 2, canvas.height - 24, 24, 0, 2 * Math.PI)
      context.fill()
    }
    return canvas
  }
  if (!pictures.has(iconPath)) pictures.set(iconPath, draw())
  return pictures.get(iconPath)!
}

/**
 * A marker on the map's canvas: a thousand elements of their own would make panning jerk.
 * Leaflet draws only dots there, so this takes the place of the three methods by which it draws and hits one.
 */
export class Pin extends CircleMarker {
  declare _point: Point
  declare _pxBounds: ReturnType<typeof bounds>
  declare _renderer: { _ctx: CanvasRenderingContext2D; _drawing: boolean; _bounds?: ReturnType<typeof bounds> }

  constructor(
    place: LatLngExpression,
    readonly marker: Marker,
    private readonly picture: HTMLCanvasElement,
  ) {
    super(place, { bubblingMouseEvents: false })
  }

  /** Seen from afar they are smaller, and hide less of each other. */
  _updateBounds() {
    const scale = Math.min(Math.max((this._map.getZoom() - 8) / 7, 0.45), 1)
    const [half, height] = [(this.marker.width * scale) / 2, this.marker.height * scale]
    this._pxBounds = bounds(this._point.subtract([half, height]), this._point.add([half, 0]))
  }
  _updatePath() {
    const { _ctx: context, _drawing: drawing, _bounds: drawn } = this._renderer
    if (!drawing || !drawn?.intersects(this._pxBounds)) return
    const [corner, size] = [this._pxBounds.getTopLeft(), this._pxBounds.getSize()]
    context.globalAlpha = 1
    context.drawImage(this.picture, corner.x, corner.y, size.x, size.y)
  }
  _containsPoint(point: Point) {
    return this._pxBounds.pad(0.15).contains(point)
  }
}
