import { StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/contact'
import { Avatar } from '@/component/picture/Avatar'
import { bold } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { ContactAccountActions, MineAccountActions } from '@/page/payment/AccountActions'
import type { PayeeAccount } from '@/service/endpoints/myAccountApi'
import { AccountList } from './AccountList'
import type { AlipayPickParams, CardPickParams } from './routes'
import { Color } from '@/service/Color'

const alipay = {
  title: '支付宝账户',
  renderAccount: ({ accountName, accountNo }: PayeeAccount) => (
    <View style={styles.line}>
      <Avatar name={accountName || '支'} />
      <View style={styles.texts}>
        <Text style={styles.title}>{accountName}</Text>
        <Text style={styles.number}>{accountNo}</Text>
      </View>
    </View>
  ),
  pick: (account: PayeeAccount, { getAlipayAccount }: AlipayPickParams) => getAlipayAccount(account),
}

const cards = {
  title: '银行卡账户',
  renderAccount: ({ bank, accountNo, accountName, subBranch }: PayeeAccount) => (
    <View style={styles.line}>
      <Picture name="bank_card" width={40} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text style={[styles.title, styles.texts]}>{bank}</Text>
          <Text style={styles.title}>{accountNo.length > 4 ? `****${accountNo.slice(-4)}` : accountNo}</Text>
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

export const MineAplipayAccountList = () => (
  <AccountList
    {...alipay}
    own
    load={MineAccountActions.getAlipayAccountList}
    actions={MineAccountActions}
    reloadOn="Notify_Refresh_Mine_Alipay_Account"
    forms={['NewAlipayAccount', 'EditAlipayAccount']}
  />
)

export const MineBankAccountList = () => (
  <AccountList
    {...cards}
    own
    load={MineAccountActions.getBankAccountList}
    actions={MineAccountActions}
    reloadOn="Notify_Refresh_Mine_Bank_Account"
    forms={['NewBankAccount', 'EditBankAccount']}
    pick={(card, { getBankAccount }: CardPickParams) => getBankAccount(...cardFields(card))}
  />
)

export const ContactAlipayList = () => (
  <AccountList
    {...alipay}
    load={ContactAccountActions.getAlipayAccountList}
    actions={ContactAccountActions}
    reloadOn="Notify_Refresh_Contact_Alipay_Account"
    forms={['NewContactAlipay', 'EditContactAlipay']}
  />
)

export const ContactBankList = () => (
  <AccountList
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
  title: { ...bold, fontSize: 15, lineHeight: 21, color: '#333333' },
  number: { fontSize: 14, lineHeight: 20, color: '#666666' },
  branch: { fontSize: 12, lineHeight: 17, color: Color.quietGray },
})
