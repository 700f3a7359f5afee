/*
 * Sets up the lists from which a form picks an Alipay account or a bank card, of the user or of a
 * contact. Each list is an `AccountPicker` with two sets of settings: how the type is titled and
 * drawn, and where the accounts are loaded from, what changes them and which forms open. A picked
 * account goes back through a callback in the route params. The kinds for the user's own page
 * reuse the same settings and row renderers.
 */
import { StyleSheet, View } from 'react-native'
import { bold } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { Avatar } from '@/component/picture/Avatar'
import { ContactAccountActions, MineAccountActions } from '@/page/payment/account/AccountActions'
import { Color } from '@/service/Color'
import type { PayeeAccount } from '@/service/endpoints/myAccountApi'
import { AccountPicker } from './AccountList'
import type { AccountKind } from './AccountList'
import { maskedCard, maskedOwnAlipay } from './accounts'
import { BankIcon } from './BankIcon'
import type { AlipayPickParams, CardPickParams } from './routes'

/**
 * Takes the way to show the number first and returns the row renderer, so the pickers and the
 * user's own page share one layout. An empty account name still gives the avatar a letter to show.
 */
const alipayRow =
  (shown: (accountNo: string) => string) =>
  ({ accountName, accountNo }: PayeeAccount) => (
    <View style={styles.line}>
      <Avatar name={accountName || '支'} />
      <View style={styles.texts}>
        <Text style={styles.title}>{accountName}</Text>
        <Text style={styles.number}>{shown(accountNo)}</Text>
      </View>
    </View>
  )

/**
 * The picker shows the whole number, since the function given to `alipayRow` returns it unchanged;
 * `ownAlipay` passes `maskedOwnAlipay` instead.
 */
const alipay = {
  title: '支付宝账户',
  renderAccount: alipayRow((accountNo) => accountNo),
  // The Alipay callback takes the account as one object, unlike the card callback with its
  // separate values.
  pick: (account: PayeeAccount, { getAlipayAccount }: AlipayPickParams) => getAlipayAccount(account),
}

/**
 * There is no `pick` here because the two card lists hand over different values; each adds its
 * own.
 */
const cards = {
  title: '银行卡账户',
  // Card numbers are shortened in each list that uses this renderer: 6222021202010045673 shows as
  // ****5673. The bank name takes the free width and pushes the number to the right edge.
  renderAccount: ({ bank, bankId, accountNo, accountName, subBranch }: PayeeAccount) => (
    <View style={styles.line}>
      <BankIcon bankId={bankId} size={40} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text style={[styles.title, styles.texts]}>{bank}</Text>
          <Text style={styles.title}>{maskedCard(accountNo)}</Text>
        </View>
        <Text style={styles.number}>{accountName}</Text>
        <Text style={styles.branch}>{subBranch}</Text>
      </View>
    </View>
  ),
}
/** In this order the forms take a card. */
const cardFields = ({ id, accountNo, bank, subBranch, province, city }: PayeeAccount) =>
  [id, accountNo, bank, subBranch, province, city] as const

/** The user's own accounts of each type. */
const own = {
  ALIPAY: {
    own: true,
    load: MineAccountActions.getAlipayAccountList,
    actions: MineAccountActions,
    reloadOn: 'Notify_Refresh_Mine_Alipay_Account',
    forms: ['NewAlipayAccount', 'EditAlipayAccount'],
  },
  BANK: {
    own: true,
    load: MineAccountActions.getBankAccountList,
    actions: MineAccountActions,
    reloadOn: 'Notify_Refresh_Mine_Bank_Account',
    forms: ['NewBankAccount', 'EditBankAccount'],
  },
} as const

/** As the user's own page shows them: numbers are shortened there. */
export const ownAlipay: AccountKind = { ...own.ALIPAY, renderAccount: alipayRow(maskedOwnAlipay) }
export const ownCards: AccountKind = { ...own.BANK, renderAccount: cards.renderAccount }

export const MineAplipayAccountList = () => <AccountPicker {...alipay} {...own.ALIPAY} />
/**
 * `cardFields` must keep the order of the parameters of `getBankAccount`, because the values are
 * spread by position. The optional `bankNo` is left out here.
 */
export const MineBankAccountList = () => (
  <AccountPicker
    {...cards}
    {...own.BANK}
    pick={(card, { getBankAccount }: CardPickParams) => getBankAccount(...cardFields(card))}
  />
)

/**
 * Without `own`, unlike the user's lists, and with the contact actions, reload event and forms.
 * `forms` names the form for a new account first, then the one for editing.
 */
export const ContactAlipayList = () => (
  <AccountPicker
    {...alipay}
    load={ContactAccountActions.getAlipayAccountList}
    actions={ContactAccountActions}
    reloadOn="Notify_Refresh_Contact_Alipay_Account"
    forms={['NewContactAlipay', 'EditContactAlipay']}
  />
)

/**
 * Here `bankNo` follows the six shared fields as the seventh argument, so a field added to
 * `cardFields` would shift it.
 */
export const ContactBankList = () => (
  <AccountPicker
    {...cards}
    load={ContactAccountActions.getBankAccountList}
    actions={ContactAccountActions}
    reloadOn="Notify_Refresh_Contact_Bank_Account"
    forms={['NewContractBank', 'EditContactBank']}
    pick={(card, { getBankAccount }: CardPickParams) => getBankAccount(...cardFields(card), card.bankNo)}
  />
)

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 3 },
  title: { ...bold, fontSize: 15, lineHeight: 21, color: Color.text },
  number: { fontSize: 14, lineHeight: 20, color: Color.grayText },
  branch: { fontSize: 12, lineHeight: 17, color: Color.quietGray },
})
