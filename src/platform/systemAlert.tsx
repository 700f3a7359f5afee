// A .tsx like its browser half: the bundler prefers a plain .ts to a .web.tsx.
import { Alert } from 'react-native'
import { confirmOnly } from './alertButton'

/** Asks or tells something above everything else; it stays until one of its buttons is pressed. */
export function systemAlert(title: string, message?: string, buttons = confirmOnly) {
  Alert.alert(title, message, buttons)
}
