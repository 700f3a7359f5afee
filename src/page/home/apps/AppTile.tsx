import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { isPictureName, Picture } from '@/assets/work'
import { NetImage } from '@/component/NetImage'
import { Text } from '@/component/Text'
import type { WorkAppTile } from '@/service/workApps'

interface AppTileProps {
  app: WorkAppTile
  /** Width and height of the picture. */
  size: number
  /** Lies over the picture. */
  children?: ReactNode
}

/** An app's picture over its name, as wide as its place in the grid. */
export const AppTile = ({ app: { name, icon }, size, children }: AppTileProps) => (
  <View style={styles.tile}>
    {isPictureName(icon) ? (
      <Picture name={icon} width={size} />
    ) : (
      <NetImage imageUrl={icon} style={{ width: size, height: size }} />
    )}
    <Text style={[styles.name, name.length > 5 && styles.long]} numberOfLines={1}>
      {name}
    </Text>
    {children}
  </View>
)

const styles = StyleSheet.create({
  tile: { height: 86, alignItems: 'center', justifyContent: 'center', gap: 9 },
  name: { fontSize: 13, lineHeight: 18, color: '#333' },
  // Six signs fill a fifth of a narrow phone.
  long: { fontSize: 11.5 },
})
