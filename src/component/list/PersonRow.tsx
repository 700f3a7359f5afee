import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { bold } from '@/component/base/fonts'
import { PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { Avatar } from '@/component/picture/Avatar'
import { Color } from '@/service/Color'

interface PersonRowProps {
  person: { name: string; avatar?: string; phone?: string; hide?: boolean }
  /** Stands in place of a hidden number. */
  hidden?: string
  /** The corners of the picture, in place of a circle. */
  corners?: number
  /** What stands at the right end. */
  onPress?: () => void
  children?: ReactNode
}

/** Somebody in an `IndexedList`. */
export function PersonRow({ person, hidden = '', corners, onPress, children }: PersonRowProps) {
  const { name, avatar, phone, hide } = person
  return (
    <PressRow style={styles.row} onPress={onPress}>
      <Avatar avatar={avatar} name={name} radius={corners} />
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={1}>
          {name}
        </Text>
        <Text style={styles.phone} numberOfLines={1}>
          {hide ? hidden : phone}
        </Text>
      </View>
      {children}
    </PressRow>
  )
}

const styles = StyleSheet.create({
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingLeft: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Color.line,
    backgroundColor: 'white',
  },
  // A long name ends before the index letters.
  texts: { flex: 1, gap: 2, marginRight: 22 },
  name: { ...bold, fontSize: 15, lineHeight: 20, color: Color.text },
  phone: { fontSize: 13, lineHeight: 18, color: Color.quietGray },
})
