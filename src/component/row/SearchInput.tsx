/*
 * Draws a search field with a magnifier and, while a typed text is being edited, a button that
 * empties it. The typed text is kept here at once and reaches the holder by way of
 * `useSearchedText`, which may wait until the letters rest.
 */
import { useImperativeHandle, useState } from 'react'
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StyleProp, TextStyle } from 'react-native'
import { Picture } from '@/assets/common'
import { keepsFocus } from '@/component/base/editing'
import { PressArea } from '@/component/base/PressArea'
import { Color } from '@/service/Color'
import { Tool } from '@/service/Tool'
import { CommitInput } from './CommitInput'
import { useSearchedText } from './typing'

export interface SearchInputHandle {
  /** Empties the field without telling the holder. */
  clear(): void
}

interface SearchInputProps {
  ref?: Ref<SearchInputHandle>
  style?: StyleProp<TextStyle>
  placeholder?: string
  placeholderTextColor?: string
  /** Shown whenever the field's own text is empty. */
  defaultValue?: string
  autoFocus?: boolean
  onChangeText?: (text: string) => void
  onFocus?: () => void
  onBlur?: () => void
  onClearText?: () => void
  hideClearBtn?: boolean
}

export function SearchInput({
  ref,
  style,
  placeholder = '请输入搜索关键字',
  placeholderTextColor = '#DBDBDB',
  defaultValue = '',
  autoFocus = false,
  onChangeText,
  onFocus,
  onBlur,
  onClearText,
  hideClearBtn = false,
}: SearchInputProps) {
  // Stays empty even with a `defaultValue`, which only stands in when the field is drawn. The
  // clear button looks at this text, so a default alone does not bring it up.
  const [text, setText] = useState('')
  const [focused, setFocused] = useState(false)
  const { search, stop } = useSearchedText(onChangeText)
  // Every way of emptying the field goes through here, because a search may still be waiting for
  // letters that are now gone.
  const empty = () => {
    stop()
    setText('')
  }
  // Only the ref uses this one. The button calls `empty` instead, so `focused` stays true and the
  // button can return with the next letter.
  const clear = () => {
    empty()
    setFocused(false)
  }
  useImperativeHandle(ref, () => ({ clear }))
  return (
    <View style={styles.row}>
      <CommitInput
        value={text || defaultValue}
        onChangeText={(changed) => {
          setText(changed)
          // `text` is still the text before this change, since the new state arrives with the next
          // drawing; the search gets both to compare.
          search(text, changed)
        }}
        onFocus={() => {
          setFocused(true)
          onFocus?.()
        }}
        onBlur={() => {
          setFocused(false)
          onBlur?.()
        }}
        autoFocus={autoFocus}
        placeholder={placeholder}
        aria-label={placeholder || '搜索'}
        placeholderTextColor={placeholderTextColor}
        returnKeyType="search"
        style={[styles.input, style]}
      />
      <Picture name="search" width={17} style={styles.glass} />
      {focused && !hideClearBtn && !Tool.isEmptyString(text) && (
        <PressArea
          {...keepsFocus}
          aria-label="清空"
          hitSlop={{ top: 4, bottom: 4 }}
          style={styles.clear}
          onPress={() => {
            empty()
            // Emptying does not call `onChangeText`, so a holder that filters by the text must
            // react here.
            onClearText?.()
          }}
        >
          <Picture name="clear_text" width={16} />
        </PressArea>
      )}
    </View>
  )
}

/**
 * Magnifier and button lie over the input, whose padding keeps the text clear of them: text starts
 * 12.5 + 45 = 57.5 from either side, while the magnifier ends at 32.5 + 17 = 49.5 and the button
 * at 12 + 40 = 52.
 */
const styles = StyleSheet.create({
  row: { paddingVertical: 10 },
  input: {
    height: 32,
    marginHorizontal: 12.5,
    paddingVertical: 0,
    paddingLeft: 45,
    paddingRight: 45,
    borderRadius: 16,
    fontSize: 14,
    color: Color.rowText,
    backgroundColor: 'white',
  },
  glass: { position: 'absolute', left: 32.5, top: 16.5, pointerEvents: 'none' },
  clear: {
    position: 'absolute',
    top: 10,
    right: 12,
    width: 40,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
