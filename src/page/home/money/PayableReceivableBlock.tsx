/*
 * Draws two tiles side by side, one for payables and one for receivables, each leading to the same
 * page with its own index. The amounts come from `data`, while the parent switches their
 * visibility through the handle on `ref`, not through a prop.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { useImperativeHandle, useState } from 'react'
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/home'
import { FitText } from '@/component/base/FitText'
import { bold } from '@/component/base/fonts'
import { PressArea } from '@/component/base/PressArea'
import type { Navigation } from '@/screen/navigation'
import type { HomeData } from '@/service/endpoints/homeApi'
import { HidingAmount } from './HidingAmount'
import type { AmountsHandle } from './HidingAmount'

interface PayableReceivableBlockProps {
  ref?: Ref<AmountsHandle>
  /** Without it nobody knows. */
  data: HomeData['receiveAndPay']
  navigation: Navigation
}

/**
 * The second entry serves as React key, as picture name and as field of `data`, so the three must
 * keep the same word. The third is the index given to the route. `as const` keeps the literal
 * types that let `field` index `data`.
 */
const tiles = [
  ['应付账款（元）', 'payable', 0, ['#ff9a6b', '#f9734f']],
  ['应收账款（元）', 'receivable', 1, ['#4fc3a1', '#1fa583']],
] as const

/** What the company owes, and what others owe to it. */
export function PayableReceivableBlock({ ref, data, navigation }: PayableReceivableBlockProps) {
  const [shown, setShown] = useState(true)
  // React keeps `setShown` the same for the life of the component, so the empty dependency list
  // leaves no stale handle.
  useImperativeHandle(ref, () => ({ showAcountClick: setShown }), [])
  // Missing `data` gives null and is drawn as '--', whereas `data` without a value in the field
  // counts as 0 and is formatted as an amount.
  return (
    <View style={styles.row}>
      {tiles.map(([label, field, index, colours]) => (
        <PressArea key={field} style={styles.place} onPress={() => navigation.navigate('ReceiveAndPayable', { index })}>
          <LinearGradient colors={colours} start={[0, 0]} end={[1, 1]} style={styles.tile}>
            <Picture name={field} width={24} style={styles.sign} />
            <FitText style={styles.label}>{label}</FitText>
            <HidingAmount style={styles.amount} amount={data ? (data[field] ?? 0) : null} shown={shown} />
          </LinearGradient>
        </PressArea>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, marginTop: 10, marginHorizontal: 12 },
  place: { flex: 1 },
  tile: { height: 80, justifyContent: 'center', gap: 6, paddingHorizontal: 14, borderRadius: 10 },
  sign: { position: 'absolute', right: 12, top: 11, opacity: 0.55 },
  label: { marginRight: 22, fontSize: 13, color: 'rgba(255, 255, 255, 0.9)' },
  amount: { ...bold, fontSize: 19, lineHeight: 24, color: 'white' },
})
