import { Platform } from 'react-native'
import type { TextStyle } from 'react-native'

/** The two heavier cuts of the interface font. Only iOS has the face itself; elsewhere the weight alone speaks. */
const face = (fontFamily: string, fontWeight: TextStyle['fontWeight']): TextStyle =>
  Platform.OS === 'ios' ? { fontFamily, fontWeight } : { fontWeight }

export const bold = face('PingFang-SC-Bold', '700')
export const medium = face('PingFang-SC-Medium', '500')
