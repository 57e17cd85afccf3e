export const kinds = { plain: '8a8ad0205ccdaf2d015ce728e05a3a24', discounted: '8a8ad0205ccdaf2d015ce728e05a3a25' }
export const electronic = '8a8ad0205ccdaf2d015ce72a21dc3a4d'
export const discountTypes = {
  deducted: '8a8acee27b5cd0a6017b5da26da04d54',
  free: '8a8acee27b5cd0a6017b5da26da04d55',
  paidApart: '8a8acee27dc7ce6d017dcd6d45132ee3',
}
