/*
 * Narrows the platform to two answers: whatever isn't iOS counts as Android.
 */
import { Platform } from 'react-native'

export const operatingSystem = (): 'android' | 'ios' => (Platform.OS === 'ios' ? 'ios' : 'android')
