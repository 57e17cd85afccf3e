/** The types of placement. */
export const medium = {
  vehicle: '8a8ad0a039b8615c0139bd3c83530718',
  outdoor: '8a8ad0a039b8615c0139bd3c83530719',
  newspaper: '8a8ad0a039b8615c0139bd3c8353071a',
  magazine: '8a8ad0a039b8615c0139bd3c8353071b',
  radio: '8a8ad0a039b8615c0139bd3c8353071c',
  television: '8a8ad0a039b8615c0139bd3c8353071d',
  other: '8a8ad0a039b8615c0139bd3c8353071e',
}
