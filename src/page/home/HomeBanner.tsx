/*
 * Shows the home pictures in a carousel that leaves 12 on either side of the window.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { Picture } from '@/assets/home'
import { Carousel } from '@/component/picture/Carousel'

const pictures = ['banner_1', 'banner_2', 'banner_3', 'banner_4', 'banner_5', 'banner_6', 'banner_7'] as const

export function HomeBanner() {
  // A window of 360 gives 336; the hook draws anew when the window changes.
  const width = useWindowDimensions().width - 24
  return (
    <View style={[styles.block, { width }]}>
      <Carousel
        width={width}
        pictures={pictures}
        draw={(name) => <Picture name={name} width={width} height={80} />}
        style={styles.pager}
      />
    </View>
  )
}

/**
 * The height of 90 is 10 of padding plus the picture's 80.
 */
const styles = StyleSheet.create({
  block: { alignSelf: 'center', height: 90, paddingTop: 10 },
  pager: { borderRadius: 10 },
})
