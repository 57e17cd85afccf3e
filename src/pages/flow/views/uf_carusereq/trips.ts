/** The option list in which the kinds of trip stand under their places. */
export const tripList = '8a8acee2795ef46701795f28e0a905d6'

export const places = {
  station: '8a8acee2795ef46701795f299e860609',
  airport: '8a8acee2795ef46701795f299e86060a',
  hotel: '8a8acee2795ef46701795f299e86060b',
  other: '8a8acee2795ef46701795f299e86060c',
}
export const trips = {
  fromStation: '8a8acee2795ef46701795f29f95d0614',
  toStation: '8a8acee2795ef46701795f29f95e0615',
  fromAirport: '8a8acee2795ef46701795f2a5d5c0619',
  toAirport: '8a8acee2795ef46701795f2a5d5d061a',
  fromHotel: '8a8acee2795ef46701795f2ab3fe061e',
  toHotel: '8a8acee2795ef46701795f2ab3fe061f',
}

const train = ['trainstation', 'traintime', 'trainaddress'] as const
const landing = ['flyno', 'flyldtime', 'flysddd'] as const
const takeOff = ['flycftime', 'flycfdd', 'flyqftime'] as const
const hotel = ['jshotel', 'hoteljstime', 'hotelsddd'] as const
/** All that depends on place and trip. */
export const details = ['jstype', 'beizhu', ...train, 'airstation', ...landing, ...takeOff, ...hotel, 'ycfwms'] as const
type Detail = (typeof details)[number]

interface Needs {
  show?: readonly Detail[]
  require?: readonly Detail[]
  label?: Partial<Record<Detail, string>>
}
const needs: Record<string, Needs & { trips?: Record<string, Needs> }> = {
  [places.station]: {
    show: ['jstype', 'beizhu'],
    trips: {
      [trips.fromStation]: { show: train, require: train, label: { traintime: '动车到站时间', trainaddress: '送达地点' } },
      [trips.toStation]: { show: train, require: train, label: { traintime: '出发时间', trainaddress: '出发地点' } },
    },
  },
  [places.airport]: {
    show: ['jstype', 'beizhu', 'airstation', ...takeOff],
    require: ['jstype'],
    trips: {
      [trips.fromAirport]: { show: landing, require: ['airstation', ...landing] },
      [trips.toAirport]: { require: ['airstation', ...takeOff] },
    },
  },
  [places.hotel]: {
    show: ['jstype', 'beizhu'],
    require: ['jstype'],
    trips: {
      [trips.fromHotel]: { show: hotel, require: hotel, label: { jshotel: '接车酒店', hoteljstime: '接车时间', hotelsddd: '送达地点' } },
      [trips.toHotel]: { show: hotel, require: hotel, label: { jshotel: '送往酒店', hoteljstime: '送车时间', hotelsddd: '出发地点' } },
    },
  },
  [places.other]: { show: ['ycfwms'], require: ['ycfwms'] },
}

/** What a place asks for, and then a trip under it. Without a place everything shows. */
export function needsOf({ jiesongaddress, jstype }: Record<'jiesongaddress' | 'jstype', string>) {
  const place = needs[jiesongaddress] ?? { show: details }
  const trip = place.trips?.[jstype] ?? {}
  const both = (flag: 'show' | 'require') => [...(place[flag] ?? []), ...(trip[flag] ?? [])]
  return { shown: both('show'), required: both('require'), labels: trip.label ?? {} }
}
