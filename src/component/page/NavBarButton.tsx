import type { ReactNode, Ref } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import type { View } from 'react-native'
import { endEditing, keepsFocus } from '@/component/base/editing'
import { FitText } from '@/component/base/FitText'
import { bold } from '@/component/base/fonts'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'

export interface NavButtonProps {
  rightFunc: () => void
}

interface NavBarButtonProps extends NavButtonProps {
  /** Where a menu opens. */
  ref?: Ref<View>
  /** What the button is for, where it shows a picture only. */
  label?: string
  right?: number
  /** The bar is white. */
  white?: boolean
  /** Leaves a focused input alone, for a page that closes without it. */
  keepsEditing?: boolean
  children: ReactNode
}

/** Lies over the right end of the navigation bar. A text as content gets the bar's look. */
export function NavBarButton({ ref, rightFunc, label, right = 10, white, keepsEditing, children }: NavBarButtonProps) {
  const press = () => {
    if (!keepsEditing) endEditing()
    rightFunc()
  }
  return (
    <Pressable
      ref={ref}
      {...(keepsEditing && keepsFocus)}
      role="button"
      aria-label={label}
      style={[styles.button, { top: Constants.navMargin, right }]}
      onPress={press}
    >
      {typeof children === 'string' ? (
        <FitText style={[styles.text, white && styles.blue]} room={widest}>
          {children}
        </FitText>
      ) : (
        children
      )}
    </Pressable>
  )
}

const side = 44
/** What the title leaves free: four characters. */
const widest = 66

const styles = StyleSheet.create({
  button: { position: 'absolute', minWidth: side, height: side, alignItems: 'center', justifyContent: 'center' },
  text: { ...bold, fontSize: 16, color: 'white' },
  blue: { color: Color.themeColor },
})
