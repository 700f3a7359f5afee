/*
 * Draws a code as a row of cells and takes the typing through a single input laid over them. The
 * text belongs to the owner: it comes in as a prop, and each change goes out through onChangeText.
 * The state kept here concerns just the focus and the redrawing.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { bold } from '@/component/base/fonts'
import { Text, TextInput } from '@/component/base/Text'
import { Color } from '@/service/Color'

interface CodeCellsProps {
  /**
   * Number of cells and maxLength of the input at once, so nobody can type past the last cell.
   */
  length: number
  text: string
  onChangeText: (text: string) => void
}

/** Takes a code and shows each character in a cell of its own. */
export function CodeCells({ length, text, onChangeText }: CodeCellsProps) {
  // The cursor can't be seen: wherever a tap puts it, it returns to the end.
  const [, drawAgain] = useState({})
  // Marks the cell that is filled next. With four cells and the text 12, the first two count as
  // filled and the third is marked. A full code marks none, as no cell has the index 4.
  const [focused, setFocused] = useState(false)
  return (
    <View style={styles.cells}>
      {Array.from({ length }, (_, index) => (
        <View
          key={index}
          style={[styles.cell, index < text.length && styles.filled, focused && index === text.length && styles.next]}
        >
          <Text style={styles.character}>{text[index]}</Text>
        </View>
      ))}
      {/* The one input lies unseen over all cells. */}
      <TextInput
        value={text}
        onChangeText={onChangeText}
        selection={{ start: text.length, end: text.length }}
        onSelectionChange={() => drawAgain({})}
        keyboardType="number-pad"
        autoComplete="one-time-code"
        maxLength={length}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        caretHidden
        aria-label="验证码"
        style={styles.input}
      />
    </View>
  )
}

/**
 * The input covers the whole row, so a tap on any cell focuses it. Its text and background are
 * transparent to let the cells show through.
 */
const styles = StyleSheet.create({
  cells: { flexDirection: 'row', gap: 12, height: 58, marginTop: 20, marginHorizontal: 25 },
  cell: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderBottomColor: '#dcdfe8',
  },
  filled: { borderBottomColor: Color.textBlack },
  next: { borderBottomColor: Color.themeColor },
  character: { ...bold, fontSize: 28, color: Color.textBlack },
  input: { ...StyleSheet.absoluteFill, padding: 0, color: 'transparent', backgroundColor: 'transparent' },
})
