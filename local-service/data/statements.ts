/*
 * Works out the company's statements from its ledger, accounts and open amounts. result sorts the
 * payments since a day into groups, after withoutLoans has taken out what is neither earned nor
 * spent; summary and profitStatement both build on it, so their profit agrees. balanceSheet takes
 * no start day and reads the present balances. sheet turns finished lines into numbered rows with
 * the amounts kept apart.
 */
import type { Company } from '../companies'
import { sheetOf } from '../sheets'
import { cashAccounts } from './cashAccounts'
import { invoicing } from './invoiced'
import type { Direction, Payment } from './ledger'
import { ledger, sumOf } from './ledger'
import { openTotals } from './openAmounts'
import { repayments } from './repayments'

/** A line as clients read it, and the amounts of all lines by their ids. */
export interface Line {
  title: string
  amount?: number
  children?: Line[]
}

/**
 * Sums of fractions drift, as 0.1 + 0.2 does; rounding after each step brings that back to 0.3.
 */
const cents = (amount: number) => Math.round(amount * 100) / 100
/**
 * Adds up the given lines only, not their children, so a group isn't counted twice. A line without
 * an amount counts as 0.
 */
const total = (lines: Line[]) => cents(lines.reduce((sum, { amount = 0 }) => sum + amount, 0))

/** Numbers the lines, and puts their amounts beside them. */
export function sheet(lines: Line[]) {
  const rowAmount: Record<number, { final: number }> = {}
  let id = 0
  const rows = (some: Line[], type: string): object[] =>
    some.map(({ title, amount, children }, idx) => {
      // One counter runs through all levels, and a parent takes its number before its children: a
      // group with two children gets 1, they get 2 and 3, and the next group gets 4. idx starts
      // again at 0 in each list.
      const row = { id: ++id, type, idx, isDivider: false, isFormula: !children, title }
      // An amount of 0 is entered, while a line without one has no entry at all.
      if (amount !== undefined) rowAmount[row.id] = { final: amount }
      return { ...row, ...(children && { children: rows(children, 'ITEM') }) }
    })
  return { rows: rows(lines, 'GROUP'), rowAmount }
}

/**
 * These lists match payments by their exact title. Their lines appear even with nothing spent, and
 * a payment under a title in none of them falls into the costs.
 */
const managing = ['办公用品', '差旅费', '办公费', '培训费', '通讯费']
const selling = ['业务招待费', '投标费', '推广费']
const financing = ['手续费', '利息']
const taxes = ['税费', '增值税及附加']

/** What the machines of the company lose in a month. */
const monthlyLoss = 1_486_000.5
const machines = 126_850_000.75
const capital = 80_000_000

/**
 * What is lent costs nothing but the invoices that are handed in for it, and what comes back of it is not earned. What
 * the channel took for it belongs to no entry, and is a cost like any other.
 */
function withoutLoans(company: Company, payments: Payment[]) {
  const coverOf = invoicing(company)
  // Repayments go first; then a lent amount shrinks to what invoices cover. The copy matters, as
  // the ledger's own rows must keep the full amount for the money received and paid.
  return payments
    .filter(({ sheetId }) => !repayments.find(company, sheetId))
    .map((payment) =>
      payment.itemId && sheetOf(company, payment.sheetId)?.needRepayment
        ? { ...payment, amount: coverOf(payment).used }
        : payment,
    )
}

/** What the company earned and spent since a day, in the groups of its statements. */
export function result(company: Company, since: Date) {
  const moved = ledger.rows(company).filter(({ time }) => time >= since.getTime())
  // Two views of the same payments: groups and profit use this one, received and paid use moved.
  // With 1000 lent and invoices for 300, paid grows by 1000 but the costs by 300.
  const payments = withoutLoans(company, moved)
  const under = (some: Payment[], titles?: readonly string[]): Line[] =>
    [...(titles ?? new Set(some.map(({ title }) => title)))].map((title) => ({
      title,
      amount: sumOf(some.filter((payment) => payment.title === title)),
    }))
  const spent = payments.filter(({ type }) => type === 'PAY')
  // Counts both the first and the current month: since January, seen in March, gives 3, and so
  // three times the monthly loss. Only month numbers are compared, so the day has to lie in the
  // current year.
  const months = new Date().getMonth() - since.getMonth() + 1
  const named = [managing, selling, financing, taxes].flat()
  const groups = {
    earned: under(payments.filter(({ type }) => type === 'GAIN')),
    cost: [
      ...under(spent.filter(({ title }) => !named.includes(title))),
      ...(company.demo ? [{ title: '机械设备折旧', amount: cents(months * monthlyLoss) }] : []),
    ],
    manage: under(spent, managing),
    sales: under(spent, selling),
    finance: under(spent, financing),
    tax: under(spent, taxes),
  }
  // Whatever group isn't earned is subtracted from the income, so a group added above lowers the
  // profit without further changes here.
  const { earned, ...costs } = groups
  const income = total(earned)
  const way = (type: Direction) => sumOf(moved.filter((payment) => payment.type === type))
  const profit = cents(income - total(Object.values(costs).flat()))
  return { ...groups, income, profit, received: way('GAIN'), paid: way('PAY') }
}

/**
 * A percentage with two decimals: 1 of 3 gives 33.33. Without income the rate is 0 instead of a
 * division by zero.
 */
const per = (part: number, whole: number) => (whole ? Math.round((part / whole) * 10_000) / 100 : 0)

export function summary(company: Company, since: Date) {
  const { income, profit, manage, sales, finance, tax, received, paid } = result(company, since)
  const fees = { manageFee: total(manage), salesFee: total(sales), financialFee: total(finance) }
  // The open totals are as of now, whatever the start day; the other figures cover the time since
  // then. The fee rate leaves the tax out, as that has a rate of its own.
  return {
    income,
    netProfit: profit,
    netProfitRate: per(profit, income),
    ...fees,
    feeRate: per(fees.manageFee + fees.salesFee + fees.financialFee, income),
    ...openTotals(company),
    fundEarn: received,
    fundPay: paid,
    fund: cents(received - paid),
    tax: total(tax),
    taxRate: per(total(tax), income),
  }
}

export function profitStatement(company: Company, since: Date): Line[] {
  const { earned, cost, manage, sales, finance, tax, profit } = result(company, since)
  // The amount of a group is added up from its children, so the two can't differ.
  const group = (title: string, children: Line[]) => ({ title, amount: total(children), children })
  return [
    group('一、营业收入', earned),
    group('二、营业成本', cost),
    group('三、税金及附加', tax),
    group('四、管理费用', manage),
    group('五、销售费用', sales),
    group('六、财务费用', finance),
    { title: '七、营业外收支', children: [{ title: '固定资产清理' }, { title: '罚款及滞纳金' }] },
    { title: '八、净利润', amount: profit },
  ]
}

/** Both halves of the balance sheet: what is left of the assets belongs to the owners. */
export function balanceSheet(company: Company) {
  const { receivable, payable } = openTotals(company)
  const accounts = cashAccounts.rows(company).map(({ name, balance }) => ({ title: name, amount: balance }))
  const machinery = company.demo ? machines : 0
  const assets = cents(total(accounts) + receivable + machinery)
  // Worked out as a remainder, which makes both halves end in the same total: cash 100, receivable
  // 50 and payable 30 give assets of 150, 120 for the owners, and 30 + 120 = 150 again.
  const owned = cents(assets - payable)
  // Only the demo company has paid-in capital and machines; for others, all that the owners hold
  // shows as undistributed profit.
  const paidIn = company.demo ? capital : 0
  return {
    ASSET: [
      { title: '货币资金', amount: total(accounts), children: accounts },
      {
        title: '往来款项',
        amount: receivable,
        children: [{ title: '应收账款', amount: receivable }, { title: '坏账准备' }],
      },
      {
        title: '固定资产',
        amount: machinery,
        children: company.demo
          ? [{ title: '盾构机、架桥机等大型工程机械设备及运输车辆（已扣除累计折旧）', amount: machinery }]
          : [],
      },
      { title: '资产总计', amount: assets },
    ],
    LIABILITY: [
      {
        title: '流动负债',
        amount: payable,
        children: [{ title: '应付账款', amount: payable }, { title: '短期借款' }],
      },
      {
        title: '所有者权益',
        amount: owned,
        children: [
          { title: '实收资本', amount: paidIn },
          { title: '未分配利润', amount: cents(owned - paidIn) },
        ],
      },
      { title: '负债和所有者权益总计', amount: cents(payable + owned) },
    ],
  }
}
