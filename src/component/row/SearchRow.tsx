import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/common'
import { endEditing, keepsFocus } from '@/component/base/editing'
import { PressArea } from '@/component/base/PressArea'
import { Color } from '@/service/Color'
import { CommitInput } from './CommitInput'

interface SearchRowProps {
  placeholder: string
  value: string
  onChangeText: (text: string) => void
  /** Puts a magnifier behind the input. */
  search?: () => void
  /** The end of the editing searches too. */
  searchesOnLeaving?: boolean
}

/** The white row on top of a page that finds something by its name. */
export function SearchRow({ placeholder, value, onChangeText, search, searchesOnLeaving }: SearchRowProps) {
  const editing = useRef(false)
  const left = () => {
    editing.current = false
    if (searchesOnLeaving) search?.()
  }
  const press = () => {
    // Pressing the magnifier ends the editing: that must not ask twice.
    const asked = searchesOnLeaving && editing.current
    endEditing()
    if (!asked) search?.()
  }
  return (
    <View style={styles.row}>
      <CommitInput
        value={value}
        onChangeText={onChangeText}
        onFocus={() => {
          editing.current = true
        }}
        onEndEditing={left}
        placeholder={placeholder}
        returnKeyType="search"
        style={styles.input}
      />
      {search && (
        <PressArea {...keepsFocus} aria-label="搜索" style={styles.button} onPress={press}>
          <Picture name="search" width={16} />
        </PressArea>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { height: 50, flexDirection: 'row', marginBottom: 5, backgroundColor: 'white' },
  input: { flex: 1, paddingVertical: 0, paddingLeft: 15, fontSize: 14, color: Color.text },
  button: { width: 45, alignItems: 'center', justifyContent: 'center' },
})
