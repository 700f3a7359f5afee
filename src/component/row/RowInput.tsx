import { StyleSheet } from 'react-native'
import { bold } from '@/component/base/fonts'
import { Color } from '@/service/Color'
import { CommitInput } from './CommitInput'
import type { CommitInputProps } from './CommitInput'

/** The text input that fills a row to the right of its label. */
export const RowInput = ({ style, ...input }: CommitInputProps) => (
  <CommitInput style={[styles.input, style]} {...input} />
)

const styles = StyleSheet.create({
  input: {
    ...bold,
    flex: 1,
    alignSelf: 'stretch',
    marginLeft: 15,
    paddingVertical: 0,
    paddingHorizontal: 0,
    fontSize: 16,
    textAlign: 'right',
    color: Color.rowText,
  },
})
