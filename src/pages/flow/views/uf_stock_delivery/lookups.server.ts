import { value } from '@gateway/lookup'

/** The supplier's name, if it stands in the print register of deliveries. */
export const registeredSupplier = (name: string) => value`select suppname from uf_delivery_print where suppname = ${name}`
