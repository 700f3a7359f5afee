import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { bold } from '@/component/base/fonts'
import { Text, TextInput } from '@/component/base/Text'
import { Color } from '@/service/Color'

interface CodeCellsProps {
  length: number
  text: string
  onChangeText: (text: string) => void
  /** What screen readers call it. */
  name: string
  /** Shows dots in square boxes, and takes no code from an SMS. */
  isSecret?: boolean
}

/** Takes a code and shows each character in a cell of its own. */
export function CodeCells({ length, text, onChangeText, name, isSecret = false }: CodeCellsProps) {
  // The cursor can't be seen: wherever a tap puts it, it returns to the end.
  const [, drawAgain] = useState({})
  const [focused, setFocused] = useState(false)
  return (
    <View style={[styles.cells, isSecret && styles.boxes]}>
      {Array.from({ length }, (_, index) => (
        <View
          key={index}
          style={[
            styles.cell,
            isSecret && styles.box,
            index < text.length && styles.filled,
            focused && index === text.length && styles.next,
          ]}
        >
          {isSecret ? (
            index < text.length && <View style={styles.dot} />
          ) : (
            <Text style={styles.character}>{text[index]}</Text>
          )}
        </View>
      ))}
      {/* The one input lies unseen over all cells. */}
      <TextInput
        value={text}
        onChangeText={onChangeText}
        selection={{ start: text.length, end: text.length }}
        onSelectionChange={() => drawAgain({})}
        keyboardType="number-pad"
        autoComplete={isSecret ? 'off' : 'one-time-code'}
        secureTextEntry={isSecret}
        autoFocus={isSecret}
        maxLength={length}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        caretHidden
        aria-label={name}
        style={styles.input}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  cells: { flexDirection: 'row', gap: 12, height: 58, marginTop: 20, marginHorizontal: 25 },
  cell: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderColor: '#dcdfe8',
  },
  boxes: { alignSelf: 'stretch', gap: 8, height: 37, marginHorizontal: 19 },
  box: { borderWidth: 1, borderBottomWidth: 1, borderRadius: 4 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: Color.textBlack },
  filled: { borderColor: Color.textBlack },
  next: { borderColor: Color.themeColor },
  character: { ...bold, fontSize: 28, color: Color.textBlack },
  input: { ...StyleSheet.absoluteFill, padding: 0, color: 'transparent', backgroundColor: 'transparent' },
})
