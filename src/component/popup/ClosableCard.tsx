import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/common'

interface ClosableCardProps {
  width: number
  close: () => void
  /** What scrolls in it gives way where the room is short, as with an open keyboard. */
  gives?: boolean
  children: ReactNode
}

/** A centred white card with a close mark above its upper right corner, reaching 25 beyond its edge. */
export const ClosableCard = ({ width, close, gives, children }: ClosableCardProps) => (
  <View style={[styles.card, gives && styles.gives, { width }]}>
    {children}
    <Pressable style={styles.close} onPress={close} role="button" aria-label="关闭">
      <Picture name="toast_error" width={35} />
    </Pressable>
  </View>
)

const styles = StyleSheet.create({
  card: { alignSelf: 'center', alignItems: 'center', borderRadius: 10, backgroundColor: 'white' },
  gives: { flexShrink: 1, marginVertical: 75 },
  close: {
    position: 'absolute',
    top: -50,
    right: -25,
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
