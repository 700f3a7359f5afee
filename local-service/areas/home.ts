import { bulletins } from '../data/bulletins'
import { cashAccounts } from '../data/cashAccounts'
import { newestReport } from '../data/cashFlowReports'
import { joinApplications } from '../data/joinApplications'
import { openTotals } from '../data/openAmounts'
import { tradeTypes } from '../data/tradeTypes'
import { publicAddress } from '../files'
import type { Area } from '../routes'
import { lists, reads } from '../routes'
import { serveWebPages } from '../webPages'

export const home: Area = {
  name: 'home',
  routes: [
    reads(
      '/v1/employee/num',
      ({ company }) => joinApplications.rows(company).filter(({ result }) => result === 'WAIT').length,
    ),
    reads('/v1/personal/home/asset/info', ({ company }) => ({
      bulletins: bulletins.rows(company).slice(0, 5),
      totalAssets: cashAccounts.rows(company).reduce((sum, { balance }) => sum + balance, 0),
      receiveAndPay: openTotals(company),
      cashFlowReport: newestReport(company),
      recentOrders: [],
    })),
    lists('/v1/sheet/trade/list/emp', tradeTypes, {
      show: (type, call) => ({ ...type, icon: publicAddress(call, type.icon) }),
    }),
    reads('/v1/mall/trip/:kind', ({ origin, params }) => `${origin}/trip/${params.kind}`),
  ],
  outside: serveWebPages,
}
