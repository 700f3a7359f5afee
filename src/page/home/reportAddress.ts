import { Constants } from '@/service/Constants/Constants'
import { session } from '@/service/session'

/** The report site learns from the address who is asking. So no such address may be written to the log. */
export const reportAddress = (page: '/report' | '/report/receipt', embed: boolean) =>
  `${Constants.ReportWebUrl}${page}?embed=${embed}&token=${session.accessToken}`
