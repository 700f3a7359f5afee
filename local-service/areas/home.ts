/*
 * Answers what the start page needs: notices, the number of waiting applications, trade types and,
 * for readers of the company report, totals of money.
 */
import type { Call } from '../caller'
import { bulletins } from '../data/bulletins'
import { cashAccounts } from '../data/cashAccounts'
import { newestReport } from '../data/cashFlowReports'
import { joinApplications } from '../data/joinApplications'
import { openTotals } from '../data/openAmounts'
import type { TradeType } from '../data/tradeTypes'
import { tradeTypes } from '../data/tradeTypes'
import { publicAddress } from '../files'
import type { Area } from '../routes'
import { details, lists, reads } from '../routes'
import { readersOf } from '../userData'
import { serveWebPages } from '../webPages'

/**
 * The stored icon is replaced by an address built for this call, and the stored type stays
 * unchanged.
 */
const withIcon = (type: TradeType, call: Call) => ({ ...type, icon: publicAddress(call, type.icon) })

/** Notices are for everybody, the company's money is not. */
const homeData = ({ company, user }: Call) => ({
  bulletins: bulletins.rows(company).slice(0, 5),
  ...(readersOf(company, 'corpReport').includes(user.id) && {
    totalAssets: Math.round(cashAccounts.rows(company).reduce((sum, { balance }) => sum + balance * 100, 0)) / 100,
    receiveAndPay: openTotals(company),
    cashFlowReport: newestReport(company),
  }),
})

/**
 * Both home paths give the same data. Those who may not read the report get no money fields at
 * all, rather than zeros. Balances are summed in hundredths and rounded once, so 0.1 and 0.2
 * become 10 + 20 = 30 and then 0.3, not 0.30000000000000004.
 */
export const home: Area = {
  name: 'home',
  routes: [
    reads(
      '/v1/employee/num',
      ({ company }) => joinApplications.rows(company).filter(({ result }) => result === 'WAIT').length,
    ),
    ...['/v1/personal/home', '/v1/personal/home/asset/info'].map((path) => reads(path, homeData)),
    lists('/v1/sheet/trade/list/emp', tradeTypes, { show: withIcon }),
    details('/v1/sheet/trade/:id', tradeTypes, withIcon),
    reads('/v1/mall/trip/:kind', ({ origin, params }) => `${origin}/trip/${params.kind}`),
  ],
  outside: serveWebPages,
}
