import { useState } from 'react'
import type { ReactNode } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { isPictureName, Picture } from '@/assets/work'
import { FitText } from '@/component/base/FitText'
import { NetImage } from '@/component/picture/NetImage'
import { Color } from '@/service/Color'
import type { WorkAppTile } from '@/service/workApps'

interface AppTileProps {
  app: WorkAppTile
  /** Width and height of the picture. */
  size: number
  /** Lies over the picture. */
  children?: ReactNode
}

/** An app's picture over its name, as wide as its place in the grid. */
export function AppTile({ app: { name, icon }, size, children }: AppTileProps) {
  // Five signs fill a fifth of a usual phone, with some space to the next name.
  const room = (useWindowDimensions().width - 24) / 5 - 4
  return (
    <View style={styles.tile}>
      {isPictureName(icon) ? <Picture name={icon} width={size} /> : <TypePicture address={icon} size={size} />}
      <FitText style={styles.name} room={room} smallest={10.5} column={usual}>
        {name}
      </FitText>
      {children}
    </View>
  )
}

/** Names up to this length have one size, so that a row looks even. */
const usual = ['备用金借支']

/** The picture of a company's own type of documents; a plain tile until it is there. */
function TypePicture({ address, size }: { address: string; size: number }) {
  const [loaded, setLoaded] = useState(false)
  const box = { width: size, height: size }
  return <NetImage imageUrl={address} style={[box, !loaded && styles.waiting]} onLoad={() => setLoaded(true)} />
}

const styles = StyleSheet.create({
  tile: { height: 86, alignItems: 'center', justifyContent: 'center', gap: 9 },
  waiting: { borderRadius: 9, backgroundColor: '#e8ecfb' },
  name: { maxWidth: '100%', fontSize: 13, lineHeight: 18, color: Color.text },
})
