/** Ends a call that takes longer. */
export function within(milliseconds: number): AbortSignal {
  const end = new AbortController()
  setTimeout(() => end.abort(), milliseconds)
  return end.signal
}
