import { agreementPage } from './agreementPage'
import { statement } from './statement'

/** 免责条款 */
export const exceptions = agreementPage('免责条款', statement)
