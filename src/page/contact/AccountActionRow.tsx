/*
 * Draws the strip below an account: an optional checkbox for the default on the left, edit and
 * delete buttons on the right. It keeps no state. The tick follows the given flag and a press goes
 * straight to the caller's callback, so questions and changes to the account are up to the caller.
 */
import { StyleSheet, View } from 'react-native'
import { Picture as SharedPicture } from '@/assets/common'
import { Picture } from '@/assets/contact'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'

interface AccountActionRowProps {
  /**
   * Seen only together with `setDefault`; left out, it counts as unticked.
   */
  isDefault?: boolean
  /** Nothing where no default is chosen. */
  setDefault?: () => void
  edit: () => void
  /**
   * Called on the press itself: the account list puts its confirmation into this callback.
   */
  remove: () => void
}

/** What can be done with an account in a list. */
export const AccountActionRow = ({ isDefault = false, setDefault, edit, remove }: AccountActionRowProps) => (
  <View style={styles.row}>
    {setDefault && (
      <PressArea role="checkbox" aria-checked={isDefault} style={styles.button} onPress={setDefault}>
        <SharedPicture name={isDefault ? 'ticked' : 'unticked'} width={15} />
        <Text style={styles.text}>默认账户</Text>
      </PressArea>
    )}
    <View style={styles.space} />
    <IconTextButton title="编辑" icon="account_edit" onPress={edit} />
    <IconTextButton title="删除" icon="account_del" onPress={remove} />
  </View>
)

interface IconTextButtonProps {
  title: string
  icon: 'account_edit' | 'account_del'
  onPress: () => void
}

export const IconTextButton = ({ title, icon, onPress }: IconTextButtonProps) => (
  <PressArea style={styles.button} onPress={onPress}>
    <Picture name={icon} width={15} />
    <Text style={styles.text}>{title}</Text>
  </PressArea>
)

/**
 * `space` takes the free width, which keeps both buttons at the right end even without the
 * checkbox.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 14,
    marginHorizontal: 15,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Color.line,
  },
  space: { flex: 1 },
  button: { flexDirection: 'row', alignItems: 'center', gap: 6, height: 42 },
  text: { fontSize: 13, color: Color.grayText },
})
