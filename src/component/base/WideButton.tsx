import { StyleSheet } from 'react-native'
import { Color } from '@/service/Color'
import { afterEditing } from './editing'
import { bold } from './fonts'
import { TextButton } from './TextButton'

interface WideButtonProps {
  title: string
  /** Pale and without effect. */
  disabled?: boolean
  /** Of its title while it is disabled. */
  disabledColor?: string
  onPress: () => void
}

/** The main button of a page, as wide as the page allows: mostly its `bottom`. */
export function WideButton({ title, disabled, disabledColor = Color.grayColor, onPress }: WideButtonProps) {
  return (
    <TextButton
      title={title}
      disabled={disabled}
      onPress={afterEditing(onPress)}
      bgStyle={[styles.button, disabled && styles.pale]}
      textStyle={[styles.title, disabled && { color: disabledColor }]}
    />
  )
}

const styles = StyleSheet.create({
  button: {
    flexGrow: 1,
    height: 45,
    marginHorizontal: 15,
    marginVertical: 10,
    borderRadius: 5,
    backgroundColor: Color.themeColor,
  },
  title: { ...bold, fontSize: 18, color: Color.whiteColor },
  pale: { backgroundColor: Color.paleGray },
})
