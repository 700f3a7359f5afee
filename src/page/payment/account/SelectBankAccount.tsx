/*
 * Lists the cards found for a payee and returns the tapped one through getBankAccount. The list
 * starts from the params but then lives in the screen's state, because NewBank can add cards to
 * it. An added card is not chosen by that; it joins the end of the list and has to be tapped like
 * the others.
 */
import { FlatList, StyleSheet } from 'react-native'
import { bold } from '@/component/base/fonts'
import { PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { EmptyView } from '@/component/page/EmptyView'
import { NavAddButton } from '@/component/page/NavAddButton'
import { Page } from '@/component/page/Page'
import { useScreen } from '@/screen/useScreen'
import { Color } from '@/service/Color'
import { Tool } from '@/service/Tool'
import type { FoundAccount } from '../form/ContactMatchActions'
import type { PaymentRoutes, TypedCard } from '../routes'

type Card = TypedCard | FoundAccount

/** Picks one of the cards that were found for the payee's name, or one that is typed here. */
export function SelectBankAccount() {
  const [{ cards }, screen] = useScreen((params: PaymentRoutes['SelectBankAccount']) => ({
    cards: (params.accountArray ?? []) as Card[],
  }))
  const add = () =>
    screen.navigation.navigate('NewBank', {
      // Reads the cards when the new one comes back, not those of the render that made this
      // callback, so cards added one after the other all stay.
      getBankData: (card) => screen.setState({ cards: [...screen.state.cards, card] }),
    })
  // The caller gets the fields by position, so their order here must match its getBankAccount.
  const pick = ({ accountNo, bank, subBranch, province, city }: Card) => {
    screen.params.getBankAccount(accountNo, bank, subBranch, province, city)
    screen.navigation.goBack()
  }
  // The bank is left out where the branch name already begins with it: 杭州银行 with 杭州银行城西支行 shows
  // the branch alone, while 城西支行 gets 杭州银行 in front. Rows are keyed by index, which stays stable
  // because cards are only added at the end.
  return (
    <Page title="选择银行账号" right={<NavAddButton rightFunc={add} />}>
      <FlatList
        data={cards}
        contentContainerStyle={styles.list}
        keyExtractor={(_, index) => String(index)}
        ListEmptyComponent={<EmptyView style={styles.empty} />}
        renderItem={({ item }) => (
          <PressRow style={styles.card} onPress={() => pick(item)}>
            {'owner' in item && item.owner && <Text style={styles.number}>{item.owner}</Text>}
            <Text style={styles.bank}>
              {item.subBranch?.startsWith(item.bank ?? '') ? '' : item.bank}
              {item.subBranch}
            </Text>
            <Text style={styles.number}>卡号：{Tool.formatBankNo(item.accountNo)}</Text>
          </PressRow>
        )}
      />
    </Page>
  )
}

const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingTop: 10 },
  empty: { flex: 1 },
  card: { gap: 6, marginBottom: 8, paddingVertical: 14, paddingHorizontal: 16, backgroundColor: 'white' },
  bank: { ...bold, fontSize: 15, lineHeight: 21, color: Color.text },
  number: { fontSize: 14, lineHeight: 20, color: Color.quietGray },
})
