import { collection } from '../collections'
import type { Company } from '../companies'
import { pick } from '../demo'

/** An outside payee or payer that the company keeps. */
export interface Contact {
  id: number
  name: string
  avatar: string
  corp: string
  role: string
  phone: string
  address: string
  email: string
  qq: string
  wechat: string
}

const firms =
  '宏泰钢材 顺达建材 嘉禾劳务 天目混凝土 吉安脚手架 绿野园林 恒信检测 远航物流 博雅办公 明辉照明 安盾消防 瑞丰五金'.split(
    ' ',
  )
const people =
  '丁浩、任雪梅、傅建新、姜文、崔丽娜、彭志强、施婷婷、杭州钱塘江两岸景观提升与生态修复工程建设指挥部物资采购中心、郝敏、石磊、丁浩、Michael Chen'.split(
    '、',
  )

/** One with everything, one with a name alone, one with the longest name and address. */
const special: Record<string, Partial<Contact>> = {
  施婷婷: {
    avatar: 'avatar-2.png',
    role: '业务经理',
    address: '杭州市滨江区江南大道588号恒鑫大厦12楼',
    email: 'shi.tingting@tianmu.example',
    qq: '384756102',
    wechat: 'shitingting_88',
  },
  郝敏: { corp: '', role: '', phone: '', avatar: '' },
  杭州钱塘江两岸景观提升与生态修复工程建设指挥部物资采购中心: {
    address: '浙江省杭州市上城区钱江新城五星路与富春路交叉口西北侧临时办公区二号楼三层东侧306室（进场走北门）',
  },
}

export const contacts = collection<Contact>('contact', () => [
  ...firms.map((firm, index) => ({
    name: `杭州${firm}有限公司`,
    avatar: '',
    corp: `杭州${firm}有限公司`,
    role: '',
    qq: '',
    wechat: '',
    phone: `0571-8${String(2_300_117 + index * 317)}`,
    address: `杭州市${pick(['余杭区', '萧山区', '滨江区'], index)}${pick(['文一西路', '市心北路', '江南大道'], index)}${index * 37 + 18}号`,
    email: '',
  })),
  ...people.map((name, index) => ({
    name,
    avatar: index % 3 ? '' : `avatar-${(index % 4) + 1}.png`,
    role: pick(['业务经理', '包工头', ''], index),
    corp: `杭州${pick(firms, index)}有限公司`,
    phone: `139${String(50_010_023 + index * 7919)}`,
    address: '',
    email: '',
    qq: '',
    wechat: '',
    ...special[name],
  })),
])

/** Of a counterparty that is known by name alone. */
export const noDetails = { avatar: '', corp: '', role: '', phone: '', address: '', email: '', qq: '', wechat: '' }

/** The counterparty of that name. One that nobody has kept yet is kept from now on. */
export const keepContact = (company: Company, name: string, details: Partial<Contact> = {}) =>
  contacts.rows(company).find((contact) => contact.name === name) ??
  contacts.add(company, { ...noDetails, ...details, name })
