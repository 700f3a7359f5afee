/*
 * Builds the loads for the company's report by source. Contacts have endpoints of their own; the
 * other sources share one pair and are told apart by a source field in the query.
 */
import { Api } from '@/service/Api'
import { reportActions } from './reportActions'
import type { PieQuery, ReportLoads, TopFiveQuery } from './reportActions'
import type { ReportSource } from './reportKinds'

/**
 * Spread into both kinds of loads so that they look and start alike.
 */
const plain = { zeroColor: '#5277d4', emptyText: '暂无统计数据', begins: {} }

const ordersBy = (source: ReportSource) =>
  reportActions({
    kind: source,
    // source stands after the spread, so it wins over one in the query.
    pie: (query) => Api.getCompanySourceReport({ ...query, source }),
    topFive: (query) => Api.getCompanySourceReportList({ ...query, source }),
    ...plain,
  })

/** By applicant, organization, role or job. */
export const getCompanyReportWithSource = (source: ReportSource, ...query: PieQuery) => ordersBy(source).pie(...query)

export const getCompanyReportRankWithSource = (source: ReportSource, ...query: TopFiveQuery) =>
  ordersBy(source).topFive(...query)

/** By whom the money went to or came from. */
const contacts = reportActions({
  kind: 'CONTACTS',
  pie: Api.getCompanySourceContactList,
  topFive: Api.getCompanySourceContactPage,
  ...plain,
})
export const { pie: getCompanySourceContactList, topFive: getCompanySourceContactPage } = contacts

/**
 * Contacts return the same object each time, other sources a new one per call.
 */
export const sourceReport = (source: ReportSource): ReportLoads => (source === 'CONTACTS' ? contacts : ordersBy(source))
