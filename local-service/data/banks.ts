import { areaList } from '@vant/area-data'
import { many } from '../demo'

const { province_list: provinceNames, city_list: cityNames } = areaList

export const provinces = Object.entries(provinceNames).map(([code, province]) => ({
  province,
  id: Number(code),
  cities: Object.entries(cityNames)
    .filter(([city]) => city.startsWith(code.slice(0, 2)))
    .map(([city, name]) => ({ city: name, id: Number(city) })),
}))

const names =
  '中国工商银行 中国农业银行 中国银行 中国建设银行 交通银行 招商银行 中信银行 浦发银行 中国邮政储蓄银行 浙商银行 杭州银行 网商银行'
export const banks = names.split(' ').map((bank, index) => ({ id: index + 1, bank }))

const places = ['分行营业部', '城东支行', '城西支行', '高新支行', '开发区支行', '火车站支行']

/** The branches of a bank in a city; the last bank is one without branches. */
export function branches(bankId: number, cityId: number) {
  const bank = banks.find(({ id }) => id === bankId)?.bank
  const city = cityNames[String(cityId)]?.replace(/市$/, '')
  if (!bank || !city || bankId === banks.length) return []
  return many(places.length, (index) => ({
    id: (cityId * 100 + bankId) * 10 + index,
    bankBranch: `${bank}${city}${places[index]}`,
  }))
}
