/*
 * Lists the changes of one contract and shows the texts before and after a change in a popup. The
 * rows live in the store under `contractChangeLogReducer`, which is shared between contracts, so
 * the page empties it on opening and on leaving. `useSliceList` loads the pages for the contract
 * in the params. A tap puts the entry into local state and opens the popup, which reads it from
 * there.
 */
import { useEffect, useRef, useState } from 'react'
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { card } from '@/component/base/card'
import { bold } from '@/component/base/fonts'
import { PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { RefreshListView } from '@/component/list/RefreshListView'
import { Page } from '@/component/page/Page'
import { ClosableCard } from '@/component/popup/ClosableCard'
import { Popup } from '@/component/popup/Popup'
import type { PopupHandle } from '@/component/popup/Popup'
import { popupRules } from '@/component/popup/popupRules'
import { useSliceList } from '@/screen/lists'
import { useScreen } from '@/screen/useScreen'
import { Color } from '@/service/Color'
import type { ContractChangeLogEntry } from '@/service/endpoints/contractApi'
import { Tool } from '@/service/Tool'
import { emptyContractLog, getChangeLogList, setContractLogFooter } from './ContractActions'
import type { ContractRoutes } from './routes'

/** Who changed what in a contract. */
export function ChangeLogDetail() {
  const [, { params, dispatch }] = useScreen<object, ContractRoutes['ChangeLogDetail']>({})
  // React runs effects in the order in which they are declared, so the log is emptied before any
  // effect that `useSliceList` sets up. Placed after it, this could wipe rows that belong to the
  // current contract. The same function is returned as cleanup and runs again when the page goes
  // away.
  useEffect(() => {
    const empty = () => void dispatch(emptyContractLog())
    empty()
    return empty
  }, [dispatch])
  const popup = useRef<PopupHandle>(null)
  // Starts as an empty entry because `ChangeLogPopup` needs one before the first tap; its missing
  // texts show as empty.
  const [shown, setShown] = useState<ContractChangeLogEntry>({})
  // The contract id is fixed by the params, while the page number and the rows held so far come
  // from the list.
  const { list } = useSliceList('contractChangeLogReducer', {
    load: (page, held) => getChangeLogList(params.contractId, page, held),
    footer: setContractLogFooter,
  })
  // The entry is stored as the popup opens, so one popup serves all rows.
  const show = (entry: ContractChangeLogEntry) => {
    setShown(entry)
    popup.current?.show()
  }
  // `loadingVisible` stands after the spread of `list` and so overrides a value from it: the
  // loading sign is limited to a refresh with no rows yet.
  return (
    <Page title="变更记录">
      <RefreshListView
        {...list}
        loadingVisible={list.isRefresh && !list.data.length}
        renderItem={(entry) => (
          <PressRow style={styles.card} onPress={() => show(entry)}>
            <View style={styles.line}>
              <Text style={styles.grey}>变更字段</Text>
              <Text style={styles.fields}>{entry.modified}</Text>
            </View>
            <View style={styles.line}>
              <Text style={[styles.grey, styles.person]} numberOfLines={1}>
                {entry.emp}
              </Text>
              <Text style={styles.grey}>{Tool.getDate(entry.createTime, 'yyyy-MM-dd hh:mm:ss')}</Text>
            </View>
          </PressRow>
        )}
      />
      <Popup ref={popup} {...popupRules.ChangeLogPopup}>
        <ChangeLogPopup entry={shown} close={() => popup.current?.hide()} />
      </Popup>
    </Page>
  )
}

/** The values before and after a change. */
function ChangeLogPopup({ entry, close }: { entry: ContractChangeLogEntry; close: () => void }) {
  // Read through the hook, so the card follows a rotation or a resized window.
  const { width, height } = useWindowDimensions()
  // In a window of 390 by 800 the card is 330 wide and its texts scroll beyond a height of 480.
  return (
    <ClosableCard width={width - 60} close={close}>
      <ScrollView style={[styles.values, { maxHeight: height * 0.6 }]} contentContainerStyle={styles.texts}>
        <Text style={styles.head}>变更前</Text>
        <Text style={styles.text}>{entry.originText ?? ''}</Text>
        <Text style={styles.head}>变更后</Text>
        <Text style={styles.text}>{entry.modText ?? ''}</Text>
      </ScrollView>
    </ClosableCard>
  )
}

/**
 * `flexGrow: 0` in `values` keeps the scroll view as high as its text, so a short change gives a
 * small card.
 */
const styles = StyleSheet.create({
  card: { ...card, padding: 15, gap: 10 },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 15 },
  grey: { fontSize: 13, lineHeight: 20, color: Color.quietGray },
  person: { flex: 1 },
  fields: { ...bold, flex: 1, minWidth: 0, fontSize: 15, lineHeight: 20, textAlign: 'right', color: Color.text },
  values: { alignSelf: 'stretch', flexGrow: 0 },
  texts: { padding: 20 },
  head: { ...bold, marginBottom: 6, fontSize: 16, lineHeight: 22, color: Color.text },
  text: { marginBottom: 16, fontSize: 14, lineHeight: 21, color: Color.grayText },
})
