/** The measure of the blacklist that approvers are told of. */
export const barred = '8a8acee27aa7dd68017aaab9d2ee57a0'
/** The types of credit organisation to which it does not matter. */
export const exemptTypes = [
  '8a8acee2727fd5ce017282806180198a',
  '8a8acee26f17b2b1016f17f38562018a',
  '8a8acee2727fd5ce0172828b0bfb19cc',
  '8a8acee27f0be060017f486204423ef9',
]
