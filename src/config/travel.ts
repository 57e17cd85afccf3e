/** The workflows of business travel, by their forms. */
export const travelWorkflows = {
  uf_parties: '8a8ad0c365c7ebb00165d1917c431edd',
  uf_airchange: '8a8ad0f8661b968a01661f772b99655b',
  uf_kq_xccsqd: '8a8ad09d3b89d504013b920ecae608ef',
  uf_monthtravelplan: '8a8ad0944447d7c40144482682180364',
  uf_monthts: '8a8ad099601539cf01603950a0945910',
  uf_visitrelative: '8a8ad0944733848d014738172b6235b2',
  uf_kquf_workout: '8a8ad0a03951530a01396726ba60222d',
}

/** Where trips are booked: the key under which the gateway reports each platform, and the endpoint that gives its address. */
export const bookList = [
  { title: '用车', icon: 'car', color: 'orange', list: [{ text: '专车出行', platform: 'didiCar', url: 'didiCarUrl' }] },
  {
    title: '酒店',
    icon: 'bed',
    color: 'blue',
    list: [
      { text: '泛嘉酒店', platform: 'fjHotel', url: 'fjHotelUrl' },
      { text: '携程酒店', platform: 'xcHotel', url: 'xcHotelUrl' },
      { text: '华住酒店', platform: 'hzHotel', url: 'hzHotelUrl' },
      { text: '同程酒店', platform: 'tcHotel', url: 'tcHotelUrl' },
    ],
  },
  {
    title: '机票',
    icon: 'plane',
    color: 'green',
    list: [
      { text: '携程机票', platform: 'xcFlight', url: 'xcFlightUrl' },
      { text: '泛嘉机票', platform: 'fjFlight', url: 'fjFlightUrl' },
    ],
  },
] as const
export type Booking = (typeof bookList)[number]
export type Platform = Booking['list'][number]

export const complaintNumber = '15400001020'
export const customerNumberList = [
  { name: '行政部差旅专员', phone: '15400001021' },
  { name: '酒店预订客服', phone: '15400001022' },
  { name: '机票预订客服', phone: '15400001023' },
]

/** Pictures, under the app's own. */
export const travelPictures = { bannerImg: 'travel/banner.svg', sharedRoom: 'business_icon.svg', hotels: 'travel/hotels.svg' }
