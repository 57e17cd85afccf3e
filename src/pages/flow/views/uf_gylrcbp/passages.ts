/** The passage whose ranks are ordered by their text. */
export const orderedByText = '8a8acee272fa9c6c0172fe02cc195769'
