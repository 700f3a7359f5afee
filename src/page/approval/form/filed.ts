import { newest } from '@/screen/submitOnce'
import type { Place } from '@/screen/submitOnce'
import { Api } from '@/service/Api'
import { deviceEvents } from '@/service/events'
import type { Amount } from '@/service/money'
import { documentKinds } from '../documentKinds'

/**
 * Where all documents appear that the user files. The kind, one of the `Progress_` values of `Constants`, and the amount
 * tell one from others that he files elsewhere at the same time. Configurable documents have kinds that no app knows.
 */
export const filed = (kind?: string, amount?: Amount): Place => ({
  name: '我的申请',
  mark: newest(Api.mineApply, (row) => {
    const isKind = kind ? row.type === kind : !documentKinds[row.type]
    const isOther = Math.abs(Number(row.amount ?? NaN) - Number(amount ?? NaN)) > 0
    return isKind && !isOther
  }),
  refresh: () => deviceEvents.emit('Notify_Refresh_Approval_List'),
})
