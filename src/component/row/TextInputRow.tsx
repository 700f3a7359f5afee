import { useImperativeHandle } from 'react'
import type { Ref } from 'react'
import { StyleSheet } from 'react-native'
import type { KeyboardTypeOptions } from 'react-native'
import { Color } from '@/service/Color'
import { RowFrame } from './RowFrame'
import { RowInput } from './RowInput'
import { mayBePinyin } from './typing'
import { useHeldText } from './useHeldText'
import type { GivenText } from './useHeldText'
import { tellLimit } from './useTextLimit'

export interface TextInputRowHandle {
  /** Shows the text without telling the holder. */
  setText(text: string): void
}

interface TextInputRowProps {
  ref?: Ref<TextInputRowHandle>
  name?: string
  nameColor?: string
  nameFontSize?: number
  placeHolder?: string
  defaultValue?: GivenText
  onChangeText: (text: string) => void
  maxNum?: number
  /** Stops at `maxNum` without a word. */
  isNoTip?: boolean
  /** Tells of the limit as soon as it is reached. */
  tellsEarly?: boolean
  keyboardType?: KeyboardTypeOptions
  isSecret?: boolean
  isRequest?: boolean
  /** Holds names or sentences: Latin words keep the blanks between them. Accounts, numbers and codes have none. */
  words?: boolean
  noBottonLine?: boolean
  /** Takes several lines and grows with them. */
  wraps?: boolean
  onBlur?: () => void
  onEndEditing?: () => void
}

const isLatin = (letter = '') => /[A-Za-z\u00c0-\u024f]/.test(letter)
export const betweenWords = (text: string) =>
  text.replace(/\s+/g, (blank, at: number) => (isLatin(text[at - 1]) && isLatin(text[at + blank.length]) ? ' ' : ''))

/** The one-line input of the forms. It takes out blanks when the user leaves it. */
export function TextInputRow({
  ref,
  name,
  nameColor = Color.slateText,
  nameFontSize = 15,
  placeHolder,
  defaultValue,
  onChangeText,
  maxNum,
  isNoTip = false,
  tellsEarly = false,
  keyboardType,
  isSecret = false,
  isRequest,
  words = false,
  noBottonLine,
  wraps = false,
  onBlur,
  onEndEditing,
}: TextInputRowProps) {
  const [text, setText] = useHeldText(defaultValue)
  useImperativeHandle(ref, () => ({ setText }), [setText])

  const take = (taken: string) => {
    setText(taken)
    onChangeText(taken)
  }
  const leave = (tell?: () => void) => () => {
    tell?.()
    take(words ? betweenWords(text) : text.replace(/\s/g, ''))
  }
  return (
    <RowFrame
      name={name}
      nameStyle={{ color: nameColor, fontSize: nameFontSize }}
      isRequest={isRequest}
      line={noBottonLine ? 'none' : 'whole'}
    >
      <RowInput
        value={text}
        onChangeText={(changed) => {
          const isFull = changed.length === maxNum && text.length < maxNum
          if (tellsEarly && isFull && !mayBePinyin(text, changed)) tellLimit(maxNum)
          take(changed)
        }}
        onBlur={leave(onBlur)}
        onEndEditing={leave(onEndEditing)}
        placeholder={placeHolder}
        {...(isNoTip ? { maxLength: maxNum } : { maxNum })}
        keyboardType={keyboardType}
        secureTextEntry={isSecret}
        multiline={wraps}
        numberOfLines={wraps ? 1 : undefined}
        style={wraps && styles.growing}
        aria-label={name}
      />
    </RowFrame>
  )
}

const styles = StyleSheet.create({
  // On phones several lines grow by themselves.
  growing: { alignSelf: 'center', marginVertical: 12, lineHeight: 22, fieldSizing: 'content' } as object,
})
