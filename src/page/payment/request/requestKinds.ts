import { Constants } from '@/service/Constants/Constants'
import type { EventName } from '@/service/events'

/** What the older forms call things, and where they differ. */
export interface RequestKind {
  label: string
  labelText: string
  newTitle: string
  editTitle: string
  payee: string
  day: string
  /** An edit begins with the payee to be saved among the contacts. */
  savesPayee: boolean
  /** An edit asks whether there is a project, and then needs it. */
  asksForProject: boolean
  /** Tells the lists that a request was filed or changed. */
  changed: EventName & ('Notify_Refresh_Borrow_List' | 'Notify_Refresh_Receive_List')
}

const borrowing = {
  editTitle: '编辑借支单',
  savesPayee: true,
  asksForProject: true,
  changed: 'Notify_Refresh_Borrow_List',
} as const

const kinds: Record<string, RequestKind> = {
  [Constants.Label_Borrow]: {
    ...borrowing,
    label: Constants.Label_Borrow,
    labelText: '借支',
    newTitle: '新增借支单',
    payee: '借支人',
    day: '还款日期',
  },
  [Constants.Label_Expense]: {
    ...borrowing,
    label: Constants.Label_Expense,
    labelText: '报销',
    newTitle: '新增报销单',
    payee: '报销人',
    day: '报销日期',
  },
  [Constants.Label_Receive]: {
    label: Constants.Label_Receive,
    labelText: '领款',
    newTitle: '新增领款单',
    editTitle: '编辑领款单',
    payee: '领款人',
    day: '领款日期',
    savesPayee: false,
    asksForProject: false,
    changed: 'Notify_Refresh_Receive_List',
  },
}

export const requestKind = (label = ''): RequestKind =>
  kinds[label] ?? { ...borrowing, label, labelText: '', newTitle: '', payee: '', day: '' }
