import { StyleSheet, View } from 'react-native'
import { Picture as SharedPicture } from '@/assets/common'
import { Picture } from '@/assets/contact'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'

interface AccountActionRowProps {
  isDefault?: boolean
  /** Nothing where no default is chosen. */
  setDefault?: () => void
  edit: () => void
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
    <PressArea style={styles.button} onPress={edit}>
      <Picture name="account_edit" width={15} />
      <Text style={styles.text}>编辑</Text>
    </PressArea>
    <PressArea style={styles.button} onPress={remove}>
      <Picture name="account_del" width={15} />
      <Text style={styles.text}>删除</Text>
    </PressArea>
  </View>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 14,
    marginHorizontal: 15,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#e8eaef',
  },
  space: { flex: 1 },
  button: { flexDirection: 'row', alignItems: 'center', gap: 6, height: 42 },
  text: { fontSize: 13, color: '#666666' },
})
