export const progress = '8a8acee279545dac01795461c8590272'
export const settlement = '8a8acee279545dac01795461c8590271'
export const warranty = '8a8acee279545dac01795461c8590273'
