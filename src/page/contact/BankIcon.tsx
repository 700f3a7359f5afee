import { StyleSheet, View } from 'react-native'
import { banks } from '@/assets/bank'
import { bold } from '@/component/base/fonts'
import { Text, useTextScale } from '@/component/base/Text'
import type { Id } from '@/service/ApiReply'

/** The picture of a bank by the service's id; its place stays empty for one that the app doesn't know. */
export function BankIcon({ bankId, size = 30 }: { bankId?: Id; size?: number }) {
  const scale = useTextScale()
  const bank = banks[String(bankId)]
  const box = { width: size, height: size, borderRadius: size / 2 }
  if (!bank) return <View style={box} />
  return (
    <View role="img" aria-label={bank.name} style={[styles.disc, box, { backgroundColor: bank.colour }]}>
      <Text style={[styles.sign, { fontSize: (size * 0.5) / scale }]}>{bank.sign}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center' },
  sign: { ...bold, color: 'white' },
})
