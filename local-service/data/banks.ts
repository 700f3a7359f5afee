/*
 * Builds the choices for a bank account: provinces with their cities, the banks, and made-up
 * branches for a bank in a city. The area codes come from the library; branches are computed on
 * demand and not stored.
 */
import { areaList } from '@vant/area-data'
import { many } from '../demo'

const { province_list: provinceNames, city_list: cityNames } = areaList

/**
 * The first two digits of an area code name the province, so 330100 falls under 330000.
 */
export const provinces = Object.entries(provinceNames).map(([code, province]) => ({
  province,
  id: Number(code),
  cities: Object.entries(cityNames)
    .filter(([city]) => city.startsWith(code.slice(0, 2)))
    .map(([city, name]) => ({ city: name, id: Number(city) })),
}))

/** The app has a picture for each of them but 浙商银行 and 网商银行. */
const ids = {
  中国工商银行: 1002,
  中国农业银行: 1005,
  中国银行: 1026,
  中国建设银行: 1003,
  交通银行: 1020,
  招商银行: 1001,
  中信银行: 1021,
  浦发银行: 1004,
  邮政储蓄银行: 1066,
  浙商银行: 2001,
  宁波银行: 1056,
  民生银行: 1006,
  兴业银行: 1009,
  平安银行: 1010,
  中国光大银行: 1022,
  农村合作信用社: 1023,
  上海银行: 1024,
  华夏银行: 1025,
  广发银行: 1027,
  北京银行: 1032,
  南京银行: 1054,
  上海农商银行: 1082,
  华润银行: 4006,
  江苏银行: 4830,
  广东南粤银行: 4835,
  其他银行: 1099,
  网商银行: 2002,
}
export const banks = Object.entries(ids).map(([bank, id]) => ({ id, bank }))

const places = ['分行营业部', '城东支行', '城西支行', '高新支行', '开发区支行', '火车站支行']

/** The branches of a bank in a city; 网商银行 has none. */
export function branches(bankId: number, cityId: number) {
  // An unknown bank or city gives an empty list, not an error.
  const bank = banks.find(({ id }) => id === bankId)?.bank
  const city = cityNames[String(cityId)]?.replace(/市$/, '')
  if (!bank || !city || bankId === ids.网商银行) return []
  // The id is unique as long as bank ids have four digits and there are at most ten places: city
  // 330100, bank 1002 and index 0 give 33010010020.
  return many(places.length, (index) => ({
    id: (cityId * 10_000 + bankId) * 10 + index,
    bankBranch: `${bank}${city}${places[index]}`,
  }))
}
