import { StyleSheet, View } from 'react-native'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'
import { PublicImage } from './PublicImage'

interface AvatarProps {
  /** The storage key of the picture; without one the first character of the name shows. */
  avatar?: string | null
  name?: string | null
  size?: number
  /** Half the size makes a circle. */
  radius?: number
}

export function Avatar({ avatar, name, size = 40, radius = size / 2 }: AvatarProps) {
  const box = { width: size, height: size, borderRadius: radius }
  if (avatar) return <PublicImage resource={avatar} style={box} />
  return (
    <View aria-hidden style={[styles.letter, box]}>
      <Text style={[styles.text, { fontSize: size * 0.42 }]}>{Array.from(name ?? '')[0]}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  letter: { alignItems: 'center', justifyContent: 'center', backgroundColor: Color.themeColor },
  text: { color: 'white' },
})
