import { ContactsList } from '@/page/contact/ContactsList'
import { useScreen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import type { Counterparty } from '@/service/endpoints/contactSearchApi'
import type { DocumentRoutes } from '../routes'

const noAccount = { account: '', bank: '', bankNo: '', branch: '', province: '', city: '' }

/** Picks whom an entry pays or is paid by, with the account that the way of paying needs. */
export function SelectPayee() {
  const [, { params, navigation, later }] = useScreen<object, DocumentRoutes['SelectPayee']>({})
  const { tradeType, selectContact } = params
  const open = (contactItem: Counterparty) => {
    const payee = { client: contactItem.name, clientId: contactItem.id }
    const take = (account: object) => {
      selectContact({ ...payee, ...noAccount, ...account })
      // The list of accounts closes by itself, and this page with it.
      later(0, navigation.goBack)
    }
    if (tradeType === Constants.ALIPAY) {
      navigation.push('ContactAlipayList', {
        contactItem,
        getAlipayAccount: ({ accountNo }) => take({ account: accountNo }),
      })
    } else if (tradeType === Constants.BANK) {
      navigation.push('ContactBankList', {
        contactItem,
        getBankAccount: (_id, account, bank = '', branch = '', province = '', city = '', bankNo = '') =>
          take({ account, bank, branch, province, city, bankNo }),
      })
    } else {
      selectContact(tradeType === Constants.CASH ? { ...payee, ...noAccount } : payee)
      navigation.goBack()
    }
  }
  return <ContactsList open={open} none=" 暂无往来方信息 " />
}
