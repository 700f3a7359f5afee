import { StyleSheet } from 'react-native'
import { FitText } from '@/component/base/FitText'
import { NavBarButton } from './NavBarButton'
import type { NavButtonProps } from './NavBarButton'

/** Hands back no choice; what was typed does not matter any more. */
export const NavClearButton = (props: NavButtonProps) => (
  <NavBarButton {...props} keepsEditing>
    <FitText style={styles.text} room={44}>
      清除
    </FitText>
  </NavBarButton>
)

const styles = StyleSheet.create({
  text: { fontSize: 14, color: 'white' },
})
