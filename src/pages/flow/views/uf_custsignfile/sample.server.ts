import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    legalman: '顾建国',
    legalmanid: '320101197805120013',
    certificateno: '91320100MA1X00001A',
    taxno: '91320100MA1X00001A',
    orgno: 'MA1X0000-1',
    signphone: '15400120034',
  },
}
