/*
 * Puts together what a form needs before somebody fills in a document of one type: the choices it
 * offers, the parts it shows and the people who approve. A fixed table, keyed by the type's name,
 * holds just what departs from the defaults; configOf looks the type up, fills in the defaults and
 * joins them with the company's own fees, accounts and contacts. Nothing is kept between calls.
 */
import type { Company } from '../companies'
import { daysAgo } from '../demo'
import { presentPeople } from '../people'
import { accountingSets } from './accountingSets'
import { cashAccounts } from './cashAccounts'
import { contacts } from './contacts'
import { feeLabels } from './feeLabels'
import { tradeTypes } from './tradeTypes'

const channels = [
  { name: 'BANK', text: '银行卡' },
  { name: 'ALIPAY', text: '支付宝' },
  { name: 'CASH', text: '现金' },
]

const statements = ['SUB_CONTR', 'LABOR_FIXED', 'LABOR_RAND', 'MATERIAL_FIXED', 'MATERIAL_RAND']
const records = ['PURCHASE_DAILY', 'EXPENSE', 'TRIP_ORDER', 'MALL_ORDER', 'NONE']

interface Wishes {
  /** The departments whose people approve, one node each. */
  nodes?: string[]
  attach?: boolean
  detailTypes?: string[]
  fixedClient?: boolean
  /**
   * Either value switches the settlement part on, but just 'periodic' also sends a date, midnight
   * on the 28th of the current month: on the 10th that is 18 days ahead, on the 30th two days
   * back.
   */
  settle?: 'free' | 'periodic'
  repayment?: boolean
}

/**
 * Stands in when a wish names no nodes. The names are compared with each person's org exactly, so
 * one that matches nobody gives a node without people.
 */
const twoNodes = ['财务部', '总经办']
/** What each type of document asks for; one without a line has not been configured yet. */
const wishes: Record<string, Wishes | undefined> = {
  备用金借支: { repayment: true, settle: 'free' },
  项目付款: { attach: true, detailTypes: [...statements, 'NONE'], settle: 'periodic' },
  费用报销: { attach: true, detailTypes: records },
  差旅报销: { detailTypes: ['TRIP_ORDER', 'EXPENSE', 'NONE'] },
  材料采购: { attach: true, detailTypes: ['MATERIAL_FIXED', 'MATERIAL_RAND', 'PURCHASE_DAILY', 'NONE'] },
  劳务结算: { attach: true, detailTypes: ['LABOR_FIXED', 'LABOR_RAND', 'SUB_CONTR'] },
  投标保证金: { fixedClient: true, settle: 'free' },
  工程收款: { attach: true, settle: 'free' },
  资金调拨: {},
  日常报销: { attach: true, detailTypes: [...statements, ...records], settle: 'free' },
  小额付款: { nodes: [] },
  会签付款: { nodes: ['财务部', '档案室'] },
  主材采购: { attach: true, detailTypes: ['MATERIAL_FIXED', 'NONE'] },
  工费结算: { attach: true, detailTypes: ['LABOR_FIXED', 'LABOR_RAND'] },
  客户收款: { attach: true },
}

const named = (rows: { id: number; name: string }[]) => rows.map(({ id, name }) => ({ id, name }))

/** The configuration of a type of document; nothing for one that has none. */
export function configOf(company: Company, templateId: unknown) {
  // The name is the key, not the id: 费用报销 has one configuration for both companies, and 零星支出,
  // which has no line, ends in null.
  const template = tradeTypes.get(company, templateId)
  const wish = wishes[template.name]
  if (!wish) return null
  // A default replaces undefined, not an empty list: 资金调拨 with its {} gets both nodes, whereas the
  // [] of 小额付款 stays empty and switches approval off.
  const { nodes = twoNodes, attach = false, detailTypes = [], fixedClient = false, settle, repayment = false } = wish
  // Forms begin with the first of them: whoever joins today doesn't become the approver of all.
  const people = presentPeople(company).toSorted((one, other) => one.id - other.id)
  const on = (enabled: boolean) => ({ enabled })
  return {
    templateId: template.id,
    type: template.type,
    repayment,
    tradeTypes: channels,
    detailTypes,
    fees: feeLabels
      .rows(company)
      .map(({ id, name, parentName }) => ({ id, name: `${parentName}-${name}`, shortName: name })),
    dataSets: named(accountingSets.rows(company)),
    accounts: named(cashAccounts.rows(company)),
    fixedClients: fixedClient ? named(contacts.rows(company).slice(0, 4)) : [],
    settleDate: settle === 'periodic' ? daysAgo(-(28 - new Date().getDate()), '00:00') : null,
    auditors: nodes.map((node) =>
      people.filter(({ org }) => org === node).map(({ id, name, org }) => ({ id, name, org })),
    ),
    processSetting: nodes.length ? `${template.name}审批` : '',
    format: {
      attach: on(attach),
      detail: on(detailTypes.length > 0),
      fixedClient: on(fixedClient),
      settle: { enabled: !!settle, periodic: settle === 'periodic' },
      process: on(nodes.length > 0),
    },
  }
}
