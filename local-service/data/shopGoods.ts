/*
 * Builds the shop's categories and products from one table of shelves. The keys of the table
 * become the first level and the shelves below them the second, and each second-level category is
 * then filled with as many products as its shelf says. Ids grow out of the position in the table,
 * so a product's id starts with that of its category. Products read the categories first and go
 * back to the table by the shelf's name.
 */
import { collection } from '../collections'
import type { Company } from '../companies'
import { many, pick } from '../demo'

export interface ShopCategory {
  id: number
  /**
   * Products hang on the second level only; the first level just groups.
   */
  level: 1 | 2
  /** The category above it. */
  parentId: number | null
  name: string
  /** The storage key of a public picture; none for the first level. */
  cover: string
  /** By which the products are asked for. */
  idsf: string
}

export interface ShopProduct {
  id: number
  skuId: number
  /** The `idsf` of its category. */
  categoryId: string
  name: string
  point: string
  /** Storage keys of public pictures. */
  pictures: string[]
  /** The shop tells the price of some goods on request only. */
  salePrice: number | null
  unit: string
  /** Fewer are not sold. */
  saleUnit: number
  store: number
  /** HTML; `{picture}` stands for the address of the first picture. */
  intro: string
  saleInfo: string
}

/**
 * The price is that of the first product, and the count says how many products are made, not how
 * many goods are named. Each name after it is a variant that is combined with a brand.
 */
type Shelf = readonly [name: string, picture: string, unit: string, price: number, count: number, ...goods: string[]]

/**
 * The order matters: a key or shelf put in between shifts the ids of those after it, so additions
 * belong at the end. Shelf names must differ across the whole table, as products find their shelf
 * by name. A key with an empty list gives a category without products.
 */
const shelves: Record<string, Shelf[]> = {
  办公用纸: [
    ['复印纸', 'paper', '包', 24.9, 23, 'A4 70g 500张', 'A4 80g 500张', 'A3 70g 500张', 'B5 70g', 'A4 彩色', 'A5 70g'],
    ['便利贴', 'paper', '本', 3.2, 6, '76×76mm 100张', '索引标签 五色'],
    ['工程图纸', 'paper', '卷', 68, 4, 'A0 80g 50米', 'A1 80g 50米'],
  ],
  书写工具: [
    ['签字笔', 'pen', '支', 2.5, 10, '0.5mm 黑色', '0.7mm 黑色 大容量', '0.5mm 红色'],
    ['记号笔', 'pen', '支', 3.8, 5, '油性 粗头', '白板笔 可擦'],
  ],
  文件管理: [
    ['文件夹', 'folder', '个', 9.9, 8, 'A4 双强力夹', 'A4 插页 60页', '风琴包 13格'],
    ['档案盒', 'folder', '个', 12.5, 5, '55mm 加厚', '75mm 牛皮纸'],
  ],
  桌面用品: [
    ['计算器', 'calculator', '台', 39, 6, '12位 语音', '太阳能双电源'],
    ['订书机', 'calculator', '个', 18.8, 4, '省力型 25页', '重型 100页'],
  ],
  打印耗材: [['硒鼓墨盒', 'printer', '支', 168, 7, '黑色 适用激光打印机', '彩色四支装 适用喷墨打印机']],
  办公设备: [
    ['打印机', 'printer', '台', 1299, 4, 'A4 黑白激光 自动双面', 'A3 彩色一体机'],
    ['会议设备', 'projector', '套', 4680, 3, '高清商用投影仪', '会议平板 86英寸'],
  ],
  数码配件: [
    ['键鼠套装', 'keyboard', '套', 89, 6, '无线 静音', '有线 防水'],
    ['显示器', 'monitor', '台', 899, 4, '27英寸 2K', '24英寸 护眼'],
  ],
  劳保用品: [
    ['安全帽', 'helmet', '顶', 28, 7, 'ABS 加厚 透气', '玻璃钢 领导款', '带近电报警'],
    ['劳保手套', 'gloves', '双', 2.9, 6, '丁腈浸胶 耐磨', '棉纱 加密 12双装'],
  ],
  五金工具: [['手动工具', 'wrench', '套', 128, 6, '扳手组合 23件', '螺丝刀组合 12件', '工具箱 46件']],
  照明电工: [['工地照明', 'lamp', '台', 268, 5, 'LED 投光灯 200W', '充电式 移动灯']],
  清洁用品: [['清洁剂', 'spray', '瓶', 15.9, 5, '多用途 500ml', '玻璃清洁 750ml']],
  茶水零食: [['咖啡茶饮', 'coffee', '盒', 46, 6, '速溶黑咖啡 100条', '绿茶 茶包 50袋']],
  办公家具: [['办公椅', 'chair', '把', 459, 5, '人体工学 网布', '会议椅 弓形']],
  礼品定制: [],
}

const brands = ['得力', '晨光', '齐心', '优采', '安途']
const picture = (name: string) => `goods-${name}.png`

export const shopCategories = collection<ShopCategory>(
  'shopCategory',
  () =>
    Object.entries(shelves).flatMap(([name, below], index) => {
      const id = 101 + index
      // The inner name, cover and below hide the outer ones. The first shelf of the first key gets
      // id 10101, parentId 101 and idsf 101/10101. Two digits are left for the place, so a key can
      // hold 99 shelves before ids run into those of the next.
      const second = below.map(([name, cover], place) => {
        const below = id * 100 + place + 1
        return { id: below, level: 2 as const, parentId: id, name, cover: picture(cover), idsf: `${id}/${below}` }
      })
      return [{ id, level: 1 as const, parentId: null, name, cover: '', idsf: String(id) }, ...second]
    }),
  { everyCompany: true },
)

const intro = (name: string, point: string) => `<p>${name}</p>
<p><span>${point}，</span><span>正品保证，
支持增值税专用发票。</span></p>`
const saleInfo = '<p>1. 签收后七天内可退换。</p><p>2. 质量问题由供应商承担运费。</p>'

/** Goods that stand out among the others, by their name. */
const special: Record<string, Partial<ShopProduct>> = {
  '得力复印纸 A4 70g 500张': {
    store: 1000,
    intro: `<p>木浆高白，双面打印不透墨。</p>
<img src="{picture}"><p><span>每箱五包，</span><b>整箱另有优惠</b></p><img src="{picture}">`,
  },
  '晨光复印纸 A4 80g 500张': { store: 999 },
  '齐心复印纸 A3 70g 500张': { pictures: [] },
  '优采复印纸 B5 70g': { salePrice: null },
  '安途复印纸 A4 彩色': { saleUnit: 5 },
  '晨光会议设备 会议平板 86英寸': {
    name: '晨光会议平板 86英寸 触控一体机 含移动支架、无线投屏器、两支触控笔与上门安装调试',
    salePrice: 168_800.5,
    store: 6,
    saleInfo: '',
  },
}

const products = (company: Company) =>
  shopCategories.rows(company).flatMap(({ level, name: shelf, idsf, cover }) => {
    if (level === 1) return []
    // The name comes from this same table by way of the categories, so a shelf is found as long as
    // both agree.
    const [, , unit, price, count, ...goods] = Object.values(shelves)
      .flat()
      .find(([name]) => name === shelf)!
    return many(count, (index) => {
      // This generated name is the key into special, so a change to a brand, a variant or their
      // order can silently detach a product from its particulars.
      const name = `${pick(brands, index)}${shelf} ${pick(goods, index)}`
      const point = pick(['现货当日发出', '企业专享价', '销量前三'], index)
      // Takes the second part of the idsf: 101/10101 at index 0 gives id 1010101 and skuId
      // 10101010. A shelf can hold 99 products before ids collide.
      const id = Number(idsf.split('/')[1]) * 100 + index + 1
      // Prices rise by 0 to 110 percent in steps that look mixed: at index 1, 24.9 becomes 24.9 ×
      // 1.7 = 42.33. The particulars are spread last, so that they replace the generated values,
      // even with null or an empty list.
      return {
        id,
        skuId: id * 10,
        categoryId: idsf,
        name,
        point,
        pictures: [cover, cover],
        unit,
        saleUnit: 1,
        salePrice: Math.round(price * (1 + ((index * 7) % 12) / 10) * 100) / 100,
        store: 240 + index * 130,
        intro: intro(name, point),
        saleInfo,
        ...special[name],
      }
    })
  })

export const shopProducts = collection<ShopProduct>('shopProduct', products, { everyCompany: true })
