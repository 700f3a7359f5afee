/*
 * Merges the tables of named values into one object. `Object.assign` writes them into
 * `sessionRecord` itself and returns it, so both names mean the same object and a value set
 * through one is read through the other.
 */
import { emptyReceiptItem } from '../receiptItem'
import { approvalCodes } from './approvalCodes'
import { config } from './config'
import { documentCodes } from './documentCodes'
import { eventNames, liveEventNames } from './eventNames'
import { filterKeys } from './filterKeys'
import { invoiceCodes } from './invoiceCodes'
import { moneyCodes } from './moneyCodes'
import type { SessionRecord } from './sessionRecord'
import { sessionRecord, tabHeight } from './sessionRecord'
import { storageKeys } from './storageKeys'
import { texts } from './texts'
import { userCodes } from './userCodes'
import { workApps } from './workApps'

/**
 * Where two tables share a key, the later spread wins. `ReceiptItem` is made once, on loading, and
 * shared by all readers.
 */
const fixed = {
  ...config,
  tabHeight,
  ...storageKeys,
  ...eventNames,
  ...liveEventNames,
  ...texts,
  ...userCodes,
  ...approvalCodes,
  ...moneyCodes,
  ...invoiceCodes,
  ...documentCodes,
  ...filterKeys,
  ...workApps,
  ReceiptItem: emptyReceiptItem(),
} as const

/** The one table of named values. Only the session record in it can be assigned. */
export const Constants: Readonly<typeof fixed> & SessionRecord = Object.assign(sessionRecord, fixed)
