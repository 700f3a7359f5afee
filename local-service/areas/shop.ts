/*
 * Serves the company shop, from the start page and the goods to the cart and the orders made of
 * it. Quantities pass through sold both when they enter the cart and when an order is placed, so a
 * product that has gone or run short meanwhile is still refused. Cart rows, addresses and
 * invoicing details belong to one user, which isOwn and own decide by creatorId. Placing an order
 * takes its cart rows away and writes the address, invoicing details and prices into the order.
 * Addresses and invoicing details share the routes that preferred builds.
 */
import type { Call } from '../caller'
import type { Collection, New, Row } from '../collections'
import type { Company } from '../companies'
import { holderOf } from '../data/holders'
import { privateDetails } from '../data/readers'
import type { CartRow } from '../data/shopBuyers'
import { billingInfos, cartRows, deliveryAddresses } from '../data/shopBuyers'
import type { ShopProduct } from '../data/shopGoods'
import { shopCategories, shopProducts } from '../data/shopGoods'
import type { ShopOrder } from '../data/shopOrders'
import { isShipped, ownShop, shopOrders } from '../data/shopOrders'
import { publicAddress } from '../files'
import { listIn } from '../forms'
import { newId, now } from '../memory'
import { refuse } from '../refusal'
import type { Area, Route } from '../routes'
import { acts, answers, details, lists, page, pages, reads } from '../routes'

/**
 * Sums of prices pick up binary fractions: 3 × 0.1 gives 0.30000000000000004, which becomes 0.3
 * here.
 */
const cents = (amount: number) => Math.round(amount * 100) / 100

/** What the user alone sees and changes. */
const isOwn = ({ creatorId }: { creatorId: number }, { user }: Call) => creatorId === user.id
/**
 * A record of somebody else is refused in words that speak of a missing one, so the answer doesn't
 * tell that it exists.
 */
function own<Kept extends Row & { creatorId: number }>(row: Kept, call: Call) {
  return isOwn(row, call) ? row : refuse('记录不存在或已删除')
}

function home(call: Call) {
  const block = (name: string, icon: string, way: object) => ({
    name,
    icon: publicAddress(call, `goods-${icon}.png`),
    ...way,
  })
  const trip = (name: string, kind: string, icon: string) =>
    block(name, icon, { action: 'url', urlApi: `/v1/mall/trip/${kind}`, title: `${name}预订` })
  const shelf = ({ id, name }: { id: number; name: string }) => {
    // The shelf borrows the picture of its first subcategory. The prefix and the ending are cut
    // off because block puts them back: "goods-pen.png" becomes "pen" and then "goods-pen.png"
    // again. Without a subcategory it falls back to "gift".
    const [icon = 'gift'] = shopCategories
      .rows(call.company)
      .filter(({ parentId }) => parentId === id)
      .map(({ cover }) => cover.slice('goods-'.length, -'.png'.length))
    return block(name, icon, { action: 'route', route: 'BusinessBuyList', anchor: String(id) })
  }
  const first = shopCategories.rows(call.company).filter(({ level }) => level === 1)
  return {
    bannerList: ['shop-banner-1.png', 'shop-banner-2.png'].map((image) => ({ image: publicAddress(call, image) })),
    sectionList: [
      {
        sort: 1,
        title: '差旅预订',
        extra: '企业协议价',
        blockList: [trip('机票', 'flight', 'plane'), trip('火车票', 'train', 'train'), trip('酒店', 'hotel', 'hotel')],
      },
      { sort: 2, title: '办公用品', extra: '大牌直购免差价', blockList: first.slice(0, 9).map(shelf) },
    ],
  }
}

/**
 * The stored picture keys are turned into addresses under cover and coverList, and pictures itself
 * is blanked. The placeholder in the intro gets the first picture, or nothing if there is none.
 */
const shownProduct = (product: ShopProduct, call: Call) => {
  const pictures = product.pictures.map((key) => publicAddress(call, key))
  return {
    ...product,
    pictures: undefined,
    cover: pictures.join(','),
    coverList: pictures,
    intro: product.intro.replaceAll('{picture}', pictures[0] ?? ''),
  }
}

function products(call: Call) {
  const { categoryId, ascPrice } = call.query
  const found = shopProducts.rows(call.company).filter((each) => !categoryId || each.categoryId === categoryId)
  // Only the text "false" puts the dearest first; any other value, or none, starts with the
  // cheapest.
  const order = ascPrice === 'false' ? -1 : 1
  // What has no price comes last, whichever way they are sorted.
  const unpriced = order * Number.MAX_VALUE
  // Sorting in place is fine here, as filter has made a new array. In descending order a missing
  // price stands for -Number.MAX_VALUE, so a product at 50 still comes before it.
  found.sort((one, other) => order * ((one.salePrice ?? unpriced) - (other.salePrice ?? unpriced)))
  const { list, total } = page(found, call.query)
  return { list: list.map((product) => shownProduct(product, call)), total }
}

/** What is sold, in that quantity; refuses in words that name what is wrong. */
function sold(company: Company, skuId: unknown, quantity: number) {
  const product = shopProducts.rows(company).find((each) => each.skuId === Number(skuId))
  if (!product) return refuse('商品已下架')
  const { name, salePrice, saleUnit, store, unit } = product
  // The sale unit is a minimum, not a step: with 10, a quantity of 9 is refused and 15 passes. A
  // quantity that isn't a number fails the integer test.
  if (!Number.isInteger(quantity) || quantity < saleUnit) refuse(`“${name}”最少订购${saleUnit}${unit}`)
  if (quantity > store) refuse(`“${name}”库存不足，仅剩${store}${unit}`)
  // Whoever calls this gets a price that is not missing, which placeOrder relies on when it
  // multiplies.
  return { ...product, price: salePrice ?? refuse(`“${name}”暂无报价，请联系客服`) }
}

const ownCart = (call: Call) => cartRows.rows(call.company).filter((row) => isOwn(row, call))
/**
 * Ids that are not in the user's own cart simply find nothing, so the price sum and the batch
 * deletion pass over them.
 */
const chosen = (call: Call) => {
  const ids = listIn(call).map(Number)
  return ownCart(call).filter(({ id }) => ids.includes(id))
}

function cartItem({ id, skuId, quantity }: CartRow, call: Call) {
  const product = shopProducts.rows(call.company).find((each) => each.skuId === skuId)!
  return {
    id,
    skuId,
    quantity,
    name: product.name,
    price: product.salePrice,
    unit: product.unit,
    cover: publicAddress(call, product.pictures[0] ?? ''),
    quantityMin: product.saleUnit,
  }
}

function addToCart(call: Call<{ skuId: number; quantity: number }>) {
  const { company, body, user } = call
  const held = ownCart(call).find(({ skuId }) => skuId === body.skuId)
  // What is already in the cart counts too: with 3 held and 2 more sent, sold is asked about 5.
  // Otherwise repeated small additions could go past the stock.
  const quantity = Number(body.quantity) + (held?.quantity ?? 0)
  sold(company, body.skuId, quantity)
  if (held) held.quantity = quantity
  else cartRows.add(company, { creatorId: user.id, skuId: body.skuId, quantity })
}

interface SentOrder {
  deliveryAddressId: number
  invoiceInfoId: number
  expectDate: number | null
  remark: string
  products: { shoppingCartId: number | ''; skuId: number; quantity: number }[]
}

function placeOrder(call: Call<SentOrder>) {
  const { company, user, body } = call
  const sent = body.products ?? []
  if (!sent.length) refuse('请选择商品')
  const [address] = deliveryAddresses
    .rows(company)
    .filter((row) => isOwn(row, call) && row.id === body.deliveryAddressId)
  if (!address) return refuse('收货地址不存在或已删除，请重新选择')
  const [billing] = billingInfos.rows(company).filter((row) => isOwn(row, call) && row.id === body.invoiceInfoId)
  if (!billing) return refuse('开票信息不存在或已删除，请重新选择')
  // Names and prices come from the shop's own goods, never from the request. One line that can't
  // be sold refuses the whole order while nothing has been changed yet.
  const bought = sent.map(({ skuId, quantity }) => ({ ...sold(company, skuId, quantity), quantity }))
  // A product bought without the cart sends an empty id, which turns into an empty list and so
  // drops out.
  const taken = sent.flatMap(({ shoppingCartId }) => shoppingCartId || [])
  // Each cart row must still be there and be the user's own, or the loop below could remove rows
  // of others.
  if (taken.some((id) => !ownCart(call).some((row) => row.id === id))) refuse('购物车已变更，请重新选择商品')

  for (const id of taken) cartRows.remove(company, id)
  const name = bought[0]?.name ?? ''
  // The address, the invoicing details and the products are written out as values instead of ids,
  // so later edits to those records leave the order as it was placed.
  shopOrders.add(company, {
    creatorId: user.id,
    orderId: `SC${now()}`,
    title: bought.length > 1 ? `${name}等${bought.length}种商品` : name,
    total: cents(bought.reduce((sum, { price, quantity }) => sum + price * quantity, 0)),
    remark: body.remark,
    orderTime: now(),
    expectDate: body.expectDate,
    receiver: address.name,
    receivePhone: address.phone,
    receiveAddress: `${address.province}${address.city}${address.county}${address.address}`,
    invoiceTitle: billing.title,
    invoiceTaxNo: billing.taxNo,
    invoiceBank: billing.bank,
    invoiceAccountNo: billing.accountNo,
    invoicePhone: billing.phone,
    invoiceAddress: billing.address,
    products: bought.map(({ name, pictures, price, quantity, unit }) => ({
      id: newId(),
      name,
      cover: pictures[0] ?? '',
      price,
      quantity,
      unit,
    })),
    account: ownShop,
  })
}

/**
 * A cancelled order stays in the collection with a mark. Once holderOf finds a document that holds
 * it for payment, it can't be cancelled any more.
 */
function cancel(order: ShopOrder, call: Call) {
  own(order, call)
  if (order.isCancelled) refuse('订单已取消')
  if (holderOf(call.company, order.dealingId, order.id)) refuse('订单已申请付款，不能取消')
  order.isCancelled = true
}

/**
 * The number is put together from stored ids, so it stays the same at each reading: order 12 of
 * user 7 gives SF11207. Before shipping the answer is null.
 */
const logistics = (order: ShopOrder, { company }: Call) =>
  isShipped(company, order)
    ? {
        details: [
          {
            logisticsunit: '顺丰速运',
            logisticsno: `SF1${order.id}0${order.creatorId}`,
            desc: '包裹已到达杭州转运中心',
          },
        ],
      }
    : null

interface Preferred extends Row {
  creatorId: number
  isDefault: boolean
}

/** Records of which the user can make one the default. */
function preferred<Kept extends Preferred>(path: string, records: Collection<Kept>, invalid: (sent: Kept) => unknown) {
  // Keeps at most one default for each user by setting the flag on all of that user's rows, and
  // leaves other users' rows alone. A record that isn't the default changes nothing, so a user may
  // end up with none, and the default route then answers null.
  const keepOne = (chosen: Kept, call: Call) => {
    if (!chosen.isDefault) return
    for (const row of records.rows(call.company)) if (isOwn(row, call)) row.isDefault = row.id === chosen.id
  }
  const routes: Route[] = [
    pages(`${path}/page`, records, { where: (row: Kept, call) => isOwn(row, call) }),
    reads(
      `${path}/default`,
      (call) => records.rows(call.company).find((row) => row.isDefault && isOwn(row, call)) ?? null,
    ),
    answers<Kept>('POST', path, (call) => {
      if (invalid(call.body)) refuse('请填写完整信息')
      // The sent id is dropped, and creatorId comes after the spread so that the caller's own id
      // wins over a sent one.
      const { id: _, ...sent } = call.body
      keepOne(records.add(call.company, { ...sent, creatorId: call.user.id } as New<Kept>), call)
    }),
    acts('PUT', path, records, (row, call) => {
      const sent = call.body as Kept
      if (invalid(sent)) refuse('请填写完整信息')
      // The body may hold any field, so id and creatorId are put back last; a record can't change
      // its identity or its owner this way.
      Object.assign(own(row, call), sent, { id: row.id, creatorId: row.creatorId })
      keepOne(row, call)
      return row
    }),
    acts('PUT', `${path}/:id/default`, records, (row, call) => {
      own(row, call).isDefault = true
      keepOne(row, call)
      return row
    }),
    answers('DELETE', `${path}/:id`, (call) => {
      // Ownership is settled before the removal, and the id used for it is that of the stored
      // record.
      const { id } = own(records.get(call.company, call.params.id), call)
      records.remove(call.company, id)
    }),
  ]
  return routes
}

/** The company shop: goods, the user's cart, addresses and invoicing details, and the orders made of them. */
export const shop: Area = {
  name: 'shop',
  routes: [
    reads('/v1/mall/index', home),
    lists('/v1/mall/category', shopCategories, {
      search: ['name', 'name'],
      // Query values come as text and are made numbers for the comparison. A filter that isn't
      // sent lets every category through.
      where: ({ level, parentId }, { query }) =>
        (!query.level || level === Number(query.level)) && (!query.parentId || parentId === Number(query.parentId)),
      show: (category, call) => ({ ...category, cover: publicAddress(call, category.cover) }),
    }),
    reads('/v1/mall/product/page', products),
    details('/v1/mall/product/:id', shopProducts, shownProduct),

    reads('/v1/mall/shoppingcart', (call) => ownCart(call).map((row) => cartItem(row, call))),
    reads('/v1/mall/shoppingcart/quantity/sum', (call) =>
      ownCart(call).reduce((sum, { quantity }) => sum + quantity, 0),
    ),
    answers('POST', '/v1/mall/shoppingcart/price/sum', (call) =>
      cents(chosen(call).reduce((sum, row) => sum + row.quantity * (cartItem(row, call).price ?? 0), 0)),
    ),
    answers('POST', '/v1/mall/shoppingcart', addToCart),
    acts('PUT', '/v1/mall/shoppingcart', cartRows, (row, call) => {
      const { quantity } = call.body as CartRow
      // The sent quantity replaces the old one here, while POST adds to it, so it is checked as it
      // stands.
      sold(call.company, own(row, call).skuId, quantity)
      row.quantity = quantity
    }),
    answers('DELETE', '/v1/mall/shoppingcart/batch', (call) => {
      for (const { id } of chosen(call)) cartRows.remove(call.company, id)
    }),

    answers('POST', '/v1/mall/order', placeOrder),
    acts('PUT', '/v1/mall/order/:id/cancel', shopOrders, cancel),
    privateDetails('/v1/mall/order/:id/logistics', shopOrders, logistics),

    details('/v1/mall/deliveryaddress/:id', deliveryAddresses, own),
    ...preferred('/v1/mall/deliveryaddress', deliveryAddresses, ({ name, phone, city, address }) =>
      [name, phone, city, address].includes(''),
    ),
    ...preferred('/v1/mall/invoice', billingInfos, ({ type, title, taxNo }) =>
      [type, title, taxNo].includes('' as never),
    ),
  ],
}
