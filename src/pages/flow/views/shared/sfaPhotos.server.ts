import { inDays } from '@gateway/sample'

/** The ids of a sample's pictures: each holds the day on which it was taken. */
export const sfaPhotoIds = (subject: string, count: number) =>
  Array.from({ length: count }, (_, n) => `/upload/${inDays(-6)}/${subject}-${n + 1}.jpg`).join()
