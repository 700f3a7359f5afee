import { RefreshControl } from 'react-native'
import { Color } from '@/service/Color'
import type { PullProps } from './pullProps'

/** Pulls any scrolled content anew: `<ScrollView refreshControl={<PullToRefresh … />}>`, the same for a `FlatList`. */
export const PullToRefresh = (props: PullProps) => (
  <RefreshControl tintColor={Color.grayColor} colors={[Color.themeColor]} {...props} />
)
