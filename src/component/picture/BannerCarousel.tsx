/*
 * Lays a Carousel over the window's width and draws each address as a cropped picture of the given
 * height.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { Carousel } from './Carousel'
import { NetImage } from './NetImage'

interface BannerCarouselProps {
  bannerHeight: number
  /**
   * Null or absent makes way for `bannerListUri`; an empty list does not, and shows no picture.
   */
  bannerList?: readonly { image: string }[] | null
  /** Bare addresses, used when there is no `bannerList`. */
  bannerListUri?: readonly string[]
}

/** Pictures over the whole width of the window. */
export function BannerCarousel({ bannerHeight, bannerList, bannerListUri = [] }: BannerCarouselProps) {
  // Page and picture share this width, as the carousel counts its pages by it.
  const { width } = useWindowDimensions()
  return (
    <View style={[styles.band, { height: bannerHeight }]}>
      <Carousel
        width={width}
        pictures={bannerList?.map(({ image }) => image) ?? bannerListUri}
        draw={(address) => <NetImage imageUrl={address} resizeMode="cover" style={{ width, height: bannerHeight }} />}
      />
    </View>
  )
}

const styles = StyleSheet.create({ band: { backgroundColor: 'white' } })
