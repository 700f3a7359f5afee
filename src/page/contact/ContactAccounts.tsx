/*
 * Shows a counterparty's accounts under two tabs, with each number masked before it is drawn. The
 * index of the chosen tab is the only state: it selects the array and, row by row, the icon, the
 * caption and the masking. The rows are read from the props on each render, so a reloaded
 * counterparty appears at once while the chosen tab stays.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { card } from '@/component/base/card'
import { bold } from '@/component/base/fonts'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { Avatar } from '@/component/picture/Avatar'
import { Color } from '@/service/Color'
import type { ContactDetail } from '@/service/endpoints/contactsApi'
import { maskedAlipay, maskedCard } from './accounts'
import { BankIcon } from './BankIcon'

/**
 * The position is the meaning: 0 is read as Alipay and any other index as bank cards. Reordering
 * the names would put rows under the wrong tab. They are React keys too, so they must differ.
 */
const kinds = ['支付宝', '银行卡']

/** The accounts of a counterparty, one kind at a time. */
export function ContactAccounts({ aliAccount, bankAccount }: ContactDetail) {
  // Starts on Alipay even if there are only bank cards.
  const [kind, setKind] = useState(0)
  // A missing or null array becomes an empty one: with `kind` 1 and no `bankAccount`, only the
  // heading and the tabs are drawn.
  const rows = (kind ? bankAccount : aliAccount) ?? []
  return (
    <View style={styles.card}>
      <Text role="heading" style={styles.title}>
        TA的账户
      </Text>
      <View role="tablist" style={styles.kinds}>
        {kinds.map((name, index) => (
          <PressArea
            key={name}
            role="tab"
            aria-selected={index === kind}
            style={styles.kind}
            onPress={() => setKind(index)}
          >
            <Text style={[styles.kindName, index === kind && styles.active]}>{name}</Text>
            <View style={[styles.underline, index === kind && styles.drawn]} />
          </PressArea>
        ))}
      </View>
      {rows.map(({ id, accountName, accountNo, bank, bankId }, index) => (
        <View key={id} style={[styles.row, index > 0 && styles.line]}>
          {kind ? <BankIcon bankId={bankId} size={36} /> : <Avatar name={accountName || '支'} />}
          <Text style={styles.name} numberOfLines={2}>
            {kind ? bank : accountName}
          </Text>
          <Text style={styles.number} numberOfLines={2}>
            {kind ? maskedCard(accountNo) : maskedAlipay(accountNo)}
          </Text>
        </View>
      ))}
    </View>
  )
}

/**
 * `underline` is positioned absolutely, so colouring it for the active tab moves nothing.
 */
const styles = StyleSheet.create({
  card: { ...card, paddingTop: 14, paddingHorizontal: 18 },
  title: { ...bold, fontSize: 15, lineHeight: 21, color: Color.text },
  kinds: { flexDirection: 'row' },
  kind: { flex: 1, height: 44, alignItems: 'center', justifyContent: 'center' },
  kindName: { fontSize: 14, lineHeight: 20, color: Color.grayText },
  active: { ...bold, color: Color.themeColor },
  underline: { position: 'absolute', bottom: 2, width: 45, height: 2, borderRadius: 1 },
  drawn: { backgroundColor: Color.themeColor },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 70 },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Color.line },
  name: { flex: 1, fontSize: 15, lineHeight: 21, color: Color.text },
  number: { flexShrink: 1, fontSize: 14, lineHeight: 20, textAlign: 'right', color: Color.grayText },
})
