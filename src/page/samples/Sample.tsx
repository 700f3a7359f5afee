/*
 * Puts a small grey title above whatever children it is given; it adds no frame or padding around
 * them, so rows keep their full width.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { medium } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'

export const Sample = ({ title, children }: { title: string; children: ReactNode }) => (
  <View>
    <Text style={styles.title}>{title}</Text>
    {children}
  </View>
)

const styles = StyleSheet.create({
  title: { ...medium, paddingTop: 20, paddingBottom: 8, paddingHorizontal: 13, fontSize: 13, color: Color.quietGray },
})
