/*
 * Draws a map tile as SVG text from nothing but its zoom, column and row. `drawTile` works out
 * which square of the zoom 13 plane the tile covers, and its inner functions lay streets, blocks
 * and rivers at multiples of fixed steps in that plane. `at` then converts the points to pixels of
 * the tile. The names come from the real positions in `places`, projected by `pixelOf`.
 */
import { numberFrom } from '../make/chance'
import { areas, cities, type Point } from './places'

/*
 * A made-up town without end, in tiles of the usual web projection. Everything is placed in pixels of zoom 13,
 * so that neighbouring tiles and zoom levels fit each other.
 */
const side = 256
const baseZoom = 13

/**
 * The world is 256 * 2 ** 13 = 2_097_152 pixels wide, with longitude 0 and latitude 0 in its
 * middle. The sine curve is subtracted because y grows towards the south.
 */
function pixelOf({ latitude, longitude }: Point): [number, number] {
  const world = side * 2 ** baseZoom
  return [world * (longitude / 360 + 0.5), world * (0.5 - Math.asinh(Math.tan((latitude * Math.PI) / 180)) / (2 * Math.PI))]
}

/** Keeps the streets from being graph paper; nothing moves farther than `sway`. */
const bend = (x: number, y: number) => [
  x + 22 * Math.sin(y / 190) + 5 * Math.sin(y / 53),
  y + 20 * Math.sin(x / 230) + 4 * Math.sin(x / 61),
]
/**
 * `bend` shifts x by at most 22 + 5 = 27 and y by at most 20 + 4 = 24, so a margin of 30 catches
 * every line that bends into a tile. Stronger waves need a larger value here.
 */
const sway = 30

export function drawTile(zoom: number, column: number, row: number): string {
  // At zoom 11 the scale is 1/4 and the tile spans 1024 pixels of the plane; at zoom 13 they are 1
  // and 256.
  const scale = 2 ** (zoom - baseZoom)
  const span = side / scale
  const [left, top] = [column * span, row * span]
  const at = ([x, y]: number[]) => `${((x! - left) * scale).toFixed(1)} ${((y! - top) * scale).toFixed(1)}`
  /** The multiples of a step that can reach into the tile. */
  function steps(from: number, step: number, margin = sway) {
    // From 0 with a span of 256, a step of 64 and a margin of 30, this starts at -64 and ends at
    // 320.
    const first = Math.floor((from - margin) / step)
    return Array.from({ length: Math.ceil((from + span + margin) / step) - first + 1 }, (_, n) => (first + n) * step)
  }
  const line = (points: number[][]) => `M${points.map(at).join('L')}`
  const stroke = (path: string, colour: string, width: number) =>
    `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}"/>`
  const pace = Math.max(span / 12, 8)

  function streets(gap: number, colour: string, width: number) {
    // Streets closer than 20 pixels on the screen are left out: those with a gap of 16 first
    // appear at zoom 14, where they lie 32 apart.
    if (gap * scale < 20) return ''
    const down = steps(left, gap).map(x => line(steps(top, pace).map(y => bend(x, y))))
    const across = steps(top, gap).map(y => line(steps(left, pace).map(x => bend(x, y))))
    return stroke([...down, ...across].join(''), colour, Math.min(width * Math.sqrt((gap * scale) / 32), 4 * width))
  }

  function blocks(size: number, fills: string[], oneIn: number) {
    if (size * scale < 20) return ''
    const block = (x: number, y: number) => {
      // The number depends on place and size alone, so two tiles that share a block colour it
      // alike. Remainders beyond the list give no fill: with three colours and `oneIn` 7, about
      // four blocks in seven stay blank.
      const fill = fills[numberFrom(x, y, size) % oneIn]
      return fill ? `<path d="${line([bend(x, y), bend(x + size, y), bend(x + size, y + size), bend(x, y + size)])}" fill="${fill}"/>` : ''
    }
    return steps(left, size)
      .flatMap(x => steps(top, size).map(y => block(x, y)))
      .join('')
  }

  function rivers(gap: number, width: number) {
    if (gap * scale < 100 || width * scale > 600) return ''
    // `y` also shifts the phase, so that rivers differ from each other. The waves reach at most
    // 1/7 + 1/22 of the gap, about 0.19, which the margin of a quarter below covers.
    const course = (y: number) =>
      line(steps(left, pace / 2, width).map(x => [x, y + gap * (Math.sin((x / gap) * 4) / 7 + Math.sin((x / gap) * 11 + y) / 22)]))
    return stroke(
      steps(top, gap, gap / 4)
        .map(course)
        .join(''),
      '#b3d6f2',
      Math.max(width * scale, 2),
    )
  }

  // From zoom 10 on districts are named, before that cities, at the position of their first
  // district. Names up to half a tile outside are kept, because a text that crosses an edge has to
  // be drawn in both tiles.
  const names = (zoom > 9 ? areas : cities.map(({ name, areas }) => ({ ...areas[0]!, name })))
    .map(place => ({ name: place.name, pixel: pixelOf(place) }))
    .filter(({ pixel: [x, y] }) => Math.max(Math.abs(x - left - span / 2), Math.abs(y - top - span / 2)) < span)
    .map(({ name, pixel }) => `<text transform="translate(${at(pixel)})">${name}</text>`)

  return `<svg xmlns="http://www.w3.org/2000/svg" width="${side}" height="${side}">
<rect width="${side}" height="${side}" fill="#f1f0eb"/>
${blocks(16, ['#e9e6df', '#ecebe5', '#e6e8ec'], 7)}${blocks(64, ['#d5ead0', '#ebe8e0', '#e7e9ec'], 11)}
${streets(16, '#fff', 1.3)}${rivers(700, 11)}${streets(64, '#fff', 2.2)}${streets(256, '#fbe3a4', 1.6)}
${zoom < 10 ? streets(span / 2, '#fbe3a4', 1) : streets(2048, '#f6c77d', 1.6)}
<g font-size="13" font-family="sans-serif" text-anchor="middle" fill="#646a73" stroke="#fff" stroke-width="3" paint-order="stroke">${names.join('')}</g>
</svg>`
}
