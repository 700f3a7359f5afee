import { ActivityIndicator } from 'react-native'
import type { ActivityIndicatorProps } from 'react-native'
import { Color } from '@/service/Color'

/** Turns while something is on its way. */
export const Spinner = (look: ActivityIndicatorProps) => (
  <ActivityIndicator size="small" color={Color.grayColor} aria-label="正在加载" {...look} />
)
