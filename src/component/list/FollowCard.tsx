import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/common'
import { card } from '@/component/base/card'
import { bold } from '@/component/base/fonts'
import { PressArea, PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'

interface FollowCardProps {
  name?: string
  open: () => void
  followed?: boolean
  /** Follows or stops following; without it the card has no star. */
  changeFocus?: () => void
  children: ReactNode
}

/** The card of something that people follow: its name, a star, and what it has come to. */
export function FollowCard({ name, open, followed = false, changeFocus, children }: FollowCardProps) {
  const change = followed ? '取消关注' : '关注'
  return (
    // Not a button itself: it holds some.
    <PressRow
      role="group"
      aria-label={name}
      style={styles.card}
      onPress={open}
      // Phones read the card as one: the star in it is no stop.
      accessibilityActions={changeFocus && [{ name: change, label: change }]}
      onAccessibilityAction={changeFocus}
    >
      <View style={styles.head}>
        <Text style={styles.name} numberOfLines={2}>
          {name}
        </Text>
        {changeFocus && (
          <PressArea aria-label={change} hitSlop={10} dimmed={0.5} onPress={changeFocus}>
            <Picture name={followed ? 'followed' : 'unfollowed'} width={20} />
          </PressArea>
        )}
      </View>
      {children}
    </PressRow>
  )
}

const styles = StyleSheet.create({
  card: { ...card, padding: 14 },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  name: { ...bold, flex: 1, minWidth: 0, fontSize: 16, lineHeight: 22, color: '#222' },
})
