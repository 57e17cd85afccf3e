import type { Sample } from '@gateway/sample'
import { sfaPhotoIds } from '../shared/sfaPhotos.server'

const vehicle = '8a8ad0a039b8615c0139bd3c83530718'
const outdoor = '8a8ad0a039b8615c0139bd3c83530719'
const newspaper = '8a8ad0a039b8615c0139bd3c8353071a'
const magazine = '8a8ad0a039b8615c0139bd3c8353071b'
const radio = '8a8ad0a039b8615c0139bd3c8353071c'
const television = '8a8ad0a039b8615c0139bd3c8353071d'
const other = '8a8ad0a039b8615c0139bd3c8353071e'

export const sample: Sample = {
  main: {
    title: '仿石漆旺季广告投放',
    reason: '配合旺季促销，提高当地的品牌知名度',
    caradline: '公交12路、28路',
    carplace: '车身两侧',
    adspecific: '8米×1.2米',
    caramount: 24000,
    outnewsbz: '每平方米每年300元',
    outnewsarea: '108平方米',
    outeraddress: '建材市场南门',
    numadvise: '2块',
    numadviseare: '108平方米',
    outeradspecific: '18米×3米',
    lighttime: '18:00至22:00',
    outamount: 32400,
    papername: '城市晚报',
    newscirculation: '12万份',
    newsadspecific: '半版',
    page: '家居版',
    adcontent: '旧墙焕新，免费上门检测',
    paperamount: 9000,
    magcirculation: '3万册',
    magadspecific: '整页',
    journal: '月刊',
    magpage: '第2页',
    magadplace: '封二',
    magadcontent: '仿石漆别墅案例',
    magazinename: '家装设计',
    magamount: 12000,
    radioname: '城市交通广播',
    tvcontent: '十五秒品牌广告，每天六次',
    tvplace: '早晚高峰',
    tvmemuname: '一路同行',
    tvobject: '有装修计划的车主',
    tvamount: 18000,
  },
  tables: {
    uf_adputon_ext: [
      { ggw1: sfaPhotoIds('near', 2), ggw2: sfaPhotoIds('far', 1) },
      { ggw1: sfaPhotoIds('night', 1), ggw2: '' },
    ],
  },
  layouts: {
    '8a8ad0a03af8c769013af91d148809eb': { main: { puttype: vehicle } },
    '8a8ad0a03af8c769013af91ff1fe0a7a': { main: { puttype: newspaper } },
    '8a8ad0944db3d3e3014dbda7274c06c0': { main: { puttype: magazine } },
    '8a8ad0a03af8c769013af9a63a3714e1': { main: { puttype: radio } },
    '8a8ad0a03af8c769013af9b2c083185b': { main: { puttype: other } },
  },
  choices: {
    puttype: {
      [outdoor]: '户外广告',
      [vehicle]: '车体广告',
      [newspaper]: '报纸广告',
      [magazine]: '杂志广告',
      [radio]: '电台广告',
      [television]: '电视广告',
      [other]: '其他',
    },
    caradtype: { bus: '公交车身' },
    outeradtype: { billboard: '楼顶大牌' },
    islight: { lit: '是', unlit: '否' },
    newsadtype: { display: '硬广' },
    newscolor: { colour: '彩色' },
    magcolor: { colour: '彩色' },
    tvadtype: { spot: '插播广告' },
  },
}
