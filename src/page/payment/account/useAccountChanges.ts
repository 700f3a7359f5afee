import { useEffect } from 'react'
import { overtake } from '@/screen/loadPage'
import { Constants } from '@/service/Constants/Constants'
import { deviceEvents } from '@/service/events'
import { accountChanged } from '../form/payee'
import type { PayeeForm } from './heldAccounts'

/** The form holds copies: it follows when their accounts are edited or deleted on another page. */
export function useAccountChanges(screen: PayeeForm) {
  useEffect(() => {
    const follow = (
      type: 'ALIPAY' | 'BANK',
      event: 'Notify_Modify_From_Alipay_Account' | 'Notify_Modify_From_Bank_Account',
    ) =>
      deviceEvents.listen(event, (change) => {
        // Default accounts that are still on their way may be older than the change.
        overtake(screen, 'accounts')
        screen.setState(accountChanged(type, screen.state, change))
      })
    const endings = [
      follow(Constants.ALIPAY, 'Notify_Modify_From_Alipay_Account'),
      follow(Constants.BANK, 'Notify_Modify_From_Bank_Account'),
    ]
    return () => endings.forEach((end) => end())
  }, [screen])
}
