import { daysBetween, type PageWith } from '@/flow'

/** A node at which a date is entered that must lie so many whole days after another. While one of them is empty, nothing is refused. */
export const daysApart = <E extends string, L extends string>(earlier: E, later: L, least: number, message: string) => ({
  edit: [later],
  submitBefore: ({ formData, refuseIf }: NoInfer<PageWith<E | L>>) =>
    refuseIf(daysBetween(formData[earlier], formData[later]) < least, message),
})
