/** One family of line drawings on a field of 24 by 24, strokes rounded, nothing filled. */
export const icons = {
  back: '<path d="M15 5l-7 7 7 7"/>',
  right: '<path d="M9 5l7 7-7 7"/>',
  down: '<path d="M5 9l7 7 7-7"/>',
  up: '<path d="M5 15l7-7 7 7"/>',
  close: '<path d="M6 6l12 12M18 6L6 18"/>',
  check: '<path d="M5 12.5l4.5 4.5L19 7.5"/>',
  add: '<path d="M12 5v14M5 12h14"/>',
  more: '<path d="M6 12h.01M12 12h.01M18 12h.01" stroke-width="2.6"/>',
  search: '<circle cx="11" cy="11" r="6.5"/><path d="M16 16l4 4"/>',
  home: '<path d="M4 11l8-7 8 7v8a1 1 0 0 1-1 1H5a1 1 0 0 1-1-1z"/><path d="M9.5 20v-6h5v6"/>',
  grid: '<rect x="4" y="4" width="6.5" height="6.5" rx="1.5"/><rect x="13.5" y="4" width="6.5" height="6.5" rx="1.5"/><rect x="4" y="13.5" width="6.5" height="6.5" rx="1.5"/><rect x="13.5" y="13.5" width="6.5" height="6.5" rx="1.5"/>',
  people:
    '<circle cx="9" cy="8.5" r="3.5"/><path d="M3 19.5c0-3.3 2.7-5.5 6-5.5s6 2.2 6 5.5"/><path d="M15.5 5.3a3.5 3.5 0 0 1 0 6.4M17.5 14.6c2 .7 3.5 2.5 3.5 4.9"/>',
  person: '<circle cx="12" cy="8" r="4"/><path d="M4.5 20c0-3.9 3.4-6.5 7.5-6.5s7.5 2.6 7.5 6.5"/>',
  circle: '<circle cx="12" cy="12" r="8.5"/>',
  ticked: '<circle cx="12" cy="12" r="8.5"/><path d="M8 12.3l2.8 2.8L16 9.6"/>',
  fingerprint:
    '<path d="M6 10a6 6 0 0 1 12 0v2.5M9 20c1-2 1.2-4.300 1.200-7.500a1.800 1.800 0 0 1 3.600 0c0 3-.2 5.300-1 7.500M6 13c0 2-.2 3.500-.8 5M17.600 16c-.1 1.300-.3 2.500-.7 3.500"/>',
  face: '<path d="M4 8V6a2 2 0 0 1 2-2h2M16 4h2a2 2 0 0 1 2 2v2M20 16v2a2 2 0 0 1-2 2h-2M8 20H6a2 2 0 0 1-2-2v-2M9 10v1M15 10v1M12 9.500v3.500h-1M9 15.500c1.700 1.300 4.300 1.300 6 0"/>',
} as const satisfies Record<string, string>
/**
 * The names come from the keys of `icons`, so a drawing added there is a valid name at once, and
 * removing one turns each literal use of it into a type error. This rests on `satisfies`, which
 * checks that the values are strings but keeps the exact keys; with `icons` declared as a
 * `Record<string, string>`, a misspelt name would pass. A value is only the inside of a drawing
 * and shows nothing until it stands in an `svg` element.
 */
export type IconName = keyof typeof icons
