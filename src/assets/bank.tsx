/**
 * Maps a bank id to what is needed to draw a mark for it: a name, a ground colour and a sign of
 * one character. The ids are written as numbers but are string keys at run time, so 1001 and
 * '1001' find the same entry. An id outside the table gives undefined; the grey entry 1099 does
 * not step in by itself.
 */
interface BankMark {
  /**
   * The sign cannot be cut out of this name: 上海银行 takes 沪 and 宁波银行 takes 甬, which neither name
   * contains.
   */
  name: string
  colour: string
  /** Stands on the colour. */
  sign: string
}

/**
 * Shared by 1001, 1002, 1021 and 1025, so a new value here recolours all four.
 */
const red = '#d7383f'
const blue = '#1f5fb8'
const green = '#168a6c'

/** The banks that the app has a picture of, by the service's own ids. */
export const banks: Readonly<Record<string, BankMark>> = {
  1001: { name: '招商银行', colour: red, sign: '招' },
  1002: { name: '中国工商银行', colour: red, sign: '工' },
  1003: { name: '中国建设银行', colour: blue, sign: '建' },
  1004: { name: '浦发银行', colour: '#163f80', sign: '浦' },
  1005: { name: '中国农业银行', colour: green, sign: '农' },
  1006: { name: '民生银行', colour: '#2a7fc9', sign: '民' },
  1009: { name: '兴业银行', colour: '#1d4b96', sign: '兴' },
  1010: { name: '平安银行', colour: '#ef6a2c', sign: '平' },
  1020: { name: '交通银行', colour: '#22478f', sign: '交' },
  1021: { name: '中信银行', colour: red, sign: '信' },
  1022: { name: '中国光大银行', colour: '#7b3f98', sign: '光' },
  1023: { name: '农村合作信用社', colour: green, sign: '社' },
  1024: { name: '上海银行', colour: '#d99a1f', sign: '沪' },
  1025: { name: '华夏银行', colour: red, sign: '华' },
  1026: { name: '中国银行', colour: '#b0253a', sign: '中' },
  1027: { name: '广发银行', colour: '#c5323c', sign: '广' },
  1032: { name: '北京银行', colour: '#cf3a3a', sign: '京' },
  1054: { name: '南京银行', colour: '#c9403a', sign: '南' },
  1056: { name: '宁波银行', colour: '#e08a1e', sign: '甬' },
  1066: { name: '邮政储蓄银行', colour: '#0f7a4f', sign: '邮' },
  1082: { name: '上海农商银行', colour: '#2b5fa8', sign: '商' },
  1099: { name: '其他银行', colour: '#80848f', sign: '银' },
  4006: { name: '华润银行', colour: '#e07b26', sign: '润' },
  4830: { name: '江苏银行', colour: '#2566b0', sign: '苏' },
  4835: { name: '广东南粤银行', colour: '#a8323f', sign: '粤' },
}
