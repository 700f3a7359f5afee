import { StyleSheet } from 'react-native'
import { Color } from '@/service/Color'
import { endEditing } from './editing'
import { bold } from './fonts'
import { TextButton } from './TextButton'

/** The main button of a page, as wide as the page allows: mostly its `bottom`. */
export function WideButton({ title, onPress }: { title: string; onPress: () => void }) {
  const press = () => {
    endEditing()
    onPress()
  }
  return <TextButton title={title} onPress={press} bgStyle={styles.button} textStyle={styles.title} />
}

const styles = StyleSheet.create({
  button: {
    flexGrow: 1,
    height: 45,
    marginHorizontal: 15,
    marginVertical: 10,
    borderRadius: 8,
    backgroundColor: Color.themeColor,
  },
  title: { ...bold, fontSize: 16, color: Color.whiteColor },
})
