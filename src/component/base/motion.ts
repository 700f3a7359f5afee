import { Platform } from 'react-native'

/** The browser has no native side that could run an animation. */
export const onNativeSide = { useNativeDriver: Platform.OS !== 'web' }
