import { StyleSheet } from 'react-native'
import { NavBarButton } from './NavBarButton'
import type { NavButtonProps } from './NavBarButton'
import { Text } from '@/component/base/Text'

/** Hands back no choice; what was typed does not matter any more. */
export const NavClearButton = (props: NavButtonProps) => (
  <NavBarButton {...props} keepsEditing>
    <Text style={styles.text}>清除</Text>
  </NavBarButton>
)

const styles = StyleSheet.create({
  text: { fontSize: 14, color: 'white' },
})
