/*
 * Lists offices handed over by the route, lets the user search them and calls the one chosen. The
 * offices are copied into the screen state, where pinyin is added after opening so that the search
 * can match it as well. Typing filters the list on each render without another request. A row
 * passes its phone numbers up to the page, which decides between a message, a direct call and a
 * sheet to choose from.
 */
import { Fragment, useRef, useState } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { card } from '@/component/base/card'
import { bold } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { TextButton } from '@/component/base/TextButton'
import { EmptyView } from '@/component/page/EmptyView'
import { Page } from '@/component/page/Page'
import { addPinyin, matchesNameOrPinyin } from '@/component/row/pinyin'
import { SearchInput } from '@/component/row/SearchInput'
import { dial } from '@/platform/dial'
import { passes } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import { Color } from '@/service/Color'
import type { CreditOffice } from '@/service/endpoints/loanApi'
import { PhoneChoiceSheet } from './PhoneChoiceSheet'
import type { PhoneChoiceSheetHandle } from './PhoneChoiceSheet'
import type { LoanRoutes } from './routes'

/** Where a personal credit report can be had. */
export function CreditList() {
  // Kept as typed. Input of nothing but spaces counts as no search, and the whole list is shown.
  const [typed, setTyped] = useState('')
  // Missing parameters give an empty list. Each office is copied, so that what is added to it
  // stays out of the route's own data. The `setState({})` changes no field; it has the page drawn
  // again once the pinyin is ready.
  const [{ offices }] = useScreen<{ offices: CreditOffice[] }, LoanRoutes['CreditList']>(
    (params) => ({ offices: (params?.listData ?? []).map((office) => ({ ...office })) }),
    (page) => void addPinyin(page.state.offices, 'shortName').then(() => page.setState({})),
  )
  const sheet = useRef<PhoneChoiceSheetHandle>(null)
  // No number gives the message and stops, one number is dialled at once, and with two or more the
  // sheet opens and dials the one picked.
  const call = (phones: string[]) => {
    // This check also guards `phones[0]` below, which would be undefined for an empty list.
    if (!passes([[!phones.length, '该网点再无联系方式']])) return
    if (phones.length > 1) sheet.current?.show(phones)
    else void dial(phones[0]!)
  }
  return (
    <Page title="武汉征信查询网点">
      <SearchInput onChangeText={setTyped} onClearText={() => setTyped('')} />
      <FlatList
        data={typed.trim() ? offices.filter((office) => matchesNameOrPinyin(office, typed)) : offices}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => <CreditOfficeRow office={item} call={call} />}
        ListEmptyComponent={<EmptyView text="无搜索结果" style={styles.none} />}
        contentContainerStyle={styles.list}
        keyboardShouldPersistTaps="handled"
      />
      <PhoneChoiceSheet ref={sheet} selectItem={(phone) => void dial(phone)} />
    </Page>
  )
}

/**
 * Leaves dialling to `call`, so that one sheet on the page serves all rows.
 */
function CreditOfficeRow({ office, call }: { office: CreditOffice; call: (phones: string[]) => void }) {
  const { name, address, phones } = office
  // An office without phone numbers gets an empty list. Its button stays, and pressing it leads to
  // the message in `call`. The numbers are keyed by index, so a number listed twice does no harm.
  const known = phones ?? []
  return (
    <View style={styles.card}>
      <View style={styles.facts}>
        <Text style={styles.name}>{name}</Text>
        <Text style={styles.fact}>地址：{address}</Text>
        <Text style={styles.fact}>
          联系电话：
          {known.map((phone, index) => (
            <Fragment key={index}>
              {index > 0 && ' , '}
              <Text style={styles.phone}>{phone}</Text>
            </Fragment>
          ))}
        </Text>
      </View>
      <TextButton
        title="立即联系"
        hitSlop={6}
        onPress={() => call(known)}
        bgStyle={styles.button}
        textStyle={styles.buttonText}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  list: { paddingBottom: 20 },
  none: { marginTop: 120 },
  card: { ...card, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 15 },
  facts: { flex: 1, gap: 4 },
  name: { ...bold, fontSize: 18, lineHeight: 25, color: Color.text },
  fact: { fontSize: 13, lineHeight: 19, color: Color.quietGray },
  // The browser would go on in the next line behind a hyphen.
  phone: { whiteSpace: 'nowrap' } as object,
  button: {
    height: 32,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: Color.themeColor,
  },
  buttonText: { fontSize: 13, color: Color.themeColor },
})
