import type { Place } from '@/screen/questions'
import { newest } from '@/screen/submitOnce'
import { isLike } from '@/service/alike'
import { Api } from '@/service/Api'
import { deviceEvents } from '@/service/events'
import type { Amount } from '@/service/money'
import { documentKinds } from '../documentKinds'

/**
 * Where all documents appear that the user files. The kind, one of the `Progress_` values of `Constants`, and the
 * amount tell one from others that he files elsewhere at the same time. Configurable documents have kinds that no app
 * knows. Of several amounts the service may show any.
 */
export const filed = (kind?: string, ...amounts: Amount[]): Place => ({
  name: '我的申请',
  watch: newest(Api.mineApply, (row) => {
    const isKind = kind ? isLike(row, { type: kind }, 'type') : !documentKinds[row.type]
    return isKind && (!amounts.length || amounts.some((amount) => isLike(row, { amount }, 'amount')))
  }),
  refresh: () => deviceEvents.emit('Notify_Refresh_Approval_List'),
})
