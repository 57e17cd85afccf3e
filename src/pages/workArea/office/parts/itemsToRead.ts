import type { Item } from '@/flow/definition/items'

/** Fields that are only read: their labels by key, and the types of those that are no plain text. */
export const itemsToRead = (labels: Record<string, string>, types: Record<string, Item['type']> = {}): Item[] =>
  Object.entries(labels).map(([key, label]) => ({ key, label, type: types[key] ?? 'text', disabled: true }))
