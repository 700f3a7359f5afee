/*
 * Draws a picture, a message and one button on a white card, all from its props: a caller that
 * counts down, such as `SubmitSuccessPopup`, passes a new button title at each step.
 */
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/common'
import { bold } from '@/component/base/fonts'
import { GradientButton } from '@/component/base/GradientButton'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'

interface SuccessCardProps {
  text: string
  button: string
  press: () => void
}

/** Says that something went through. Stands in a `Popup`. */
export const SuccessCard = ({ text, button, press }: SuccessCardProps) => (
  <View style={styles.card}>
    <Picture name="submit_success" width={60} />
    <Text style={styles.text}>{text}</Text>
    <GradientButton title={button} onPress={press} />
  </View>
)

/**
 * The side margins give the card its width in a centred `Popup`: 275 in a window of 375.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    marginHorizontal: 50,
    paddingTop: 50,
    paddingBottom: 30,
    borderRadius: 10,
    backgroundColor: 'white',
  },
  text: {
    ...bold,
    marginTop: 30,
    marginBottom: 40,
    marginHorizontal: 15,
    fontSize: 18,
    lineHeight: 25,
    textAlign: 'center',
    color: Color.rowText,
  },
})
