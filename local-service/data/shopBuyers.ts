/*
 * Seeds what buyers keep in the shop: cart rows, delivery addresses and billing details. Each row
 * names its owner in creatorId. Addresses and billing details come from the same list of buyers
 * and counts, while the cart is filled for the employee alone and points at rows of shopProducts.
 */
import { collection } from '../collections'
import type { Company } from '../companies'
import { taxNumberOf } from '../companies'
import { many, pick } from '../demo'
import type { Employee } from '../people'
import { someone } from '../people'
import { shopProducts } from './shopGoods'

interface Own {
  id: number
  creatorId: number
}

export interface CartRow extends Own {
  /**
   * Matches the skuId of a product, not its id; the two differ by a factor of ten.
   */
  skuId: number
  quantity: number
}

export interface DeliveryAddress extends Own {
  name: string
  phone: string
  province: string
  city: string
  county: string
  address: string
  zipcode: string
  isDefault: boolean
}

export interface BillingInfo extends Own {
  type: 'DEDICATED' | 'GENERAL'
  title: string
  taxNo: string
  bank: string
  accountNo: string
  phone: string
  address: string
  isDefault: boolean
}

/** The employee has plenty of everything, the finance clerk a little, the owner nothing. */
const buyers = (company: Company): [Employee, number][] =>
  ([['EMPLOYEE', 12] as const, ['FINANCE', 2] as const] as const).flatMap(([role, count]) => {
    // A company may have nobody in a role; the empty list then drops out of the flatMap, and the
    // others keep their rows.
    const person = someone(company, role)
    return person ? [[person, count]] : []
  })

export const cartRows = collection<CartRow>('cartRow', (company) => {
  const person = someone(company, 'EMPLOYEE')
  if (!person) return []
  const goods = shopProducts.rows(company)
  // Places in the list of products, spread over several shelves. The first shelf makes 23
  // products, so 0 is its first one and 23 is the first of the next shelf. Other counts in the
  // shelves move the cart to other goods.
  return [0, 23, 33, 52, 66, 81, 97].map((place, index) => ({
    creatorId: person.id,
    skuId: pick(goods, place).skuId,
    quantity: pick([2, 1, 5, 1, 3], index),
  }))
})

const places = [
  ['浙江省', '杭州市', '余杭区', '文一西路 998 号 3 幢 12 楼', '311100'],
  ['上海市', '上海市', '浦东新区', '世纪大道 1600 号第一项目部材料库', ''],
  ['江苏省', '南京市', '玄武区', '中山东路 18 号', '210002'],
] as const

export const deliveryAddresses = collection<DeliveryAddress>('deliveryAddress', (company) =>
  buyers(company).flatMap(([{ id: creatorId, name, phone }, count]) =>
    many(count, (index) => {
      // The first address is the buyer's own, with their name and phone, and is the only default.
      // From index 3 on, the street gets the index as a gate number, which tells apart addresses
      // at the same place. Other phones are counted up: index 3 ends in 1111.
      const [province, city, county, address, zipcode] = pick(places, index)
      return {
        creatorId,
        name: index ? pick(['单国强', '欧阳静怡（项目部前台代收）', '王师傅'], index) : name,
        phone: index ? `1390571${1000 + index * 37}` : phone,
        province,
        city,
        county,
        zipcode,
        address: index < 3 ? address : `${address} ${index} 号门`,
        isDefault: index === 0,
      }
    }),
  ),
)

/**
 * The first entry is the company itself and the single default for its buyer; later ones are
 * numbered branches. Indexes 1, 4, 7 and 10 are GENERAL, the others DEDICATED. With at most 12
 * entries, the counted parts of the tax and account numbers keep their length.
 */
export const billingInfos = collection<BillingInfo>('billingInfo', (company) =>
  buyers(company).flatMap(([{ id: creatorId, phone }, count]) =>
    many(count, (index) => ({
      creatorId,
      type: index % 3 === 1 ? ('GENERAL' as const) : ('DEDICATED' as const),
      title: index ? `${company.fullName}第${index}分公司` : company.fullName,
      taxNo: index ? `91330110MA2B0X${1000 + index * 7}` : taxNumberOf(company),
      bank: '中国工商银行杭州城西支行',
      accountNo: `12020211099001${23_456 + index}`,
      phone,
      isDefault: index === 0,
      address: '浙江省杭州市余杭区文一西路 998 号',
    })),
  ),
)
