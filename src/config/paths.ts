/** The gateway's paths by their names. A gateway that names them otherwise is fitted here. */
export const pathsOf = <Name extends string>(list: readonly Name[]) =>
  Object.fromEntries(list.map(name => [name, `/${name}`])) as Record<Name, string>

/** The apartment service's paths, under `apartmentPath`. */
export const apartmentApi = { getRoomDetail: '/gygl/RecordController/getRoomDetail' }
