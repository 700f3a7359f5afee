import { StyleSheet, View } from 'react-native'
import { Text } from '@/component/base/Text'
import { Constants } from '@/service/Constants/Constants'
import { submittedFor } from './rowTexts'

interface ApprovingFlagProps {
  status: string
  /** How long ago the document was filed, as `getDateStr` tells it. */
  dateStr: string
}

/** The red tag in the corner of a row whose document is still in approval. */
export const ApprovingFlag = ({ status, dateStr }: ApprovingFlagProps) =>
  status === Constants.AUDIT ? (
    <View style={styles.tag}>
      <Text style={styles.text}>{submittedFor(dateStr)}</Text>
    </View>
  ) : null

const styles = StyleSheet.create({
  tag: {
    position: 'absolute',
    top: 5,
    right: 10,
    height: 17,
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderTopLeftRadius: 9,
    borderBottomRightRadius: 9,
    backgroundColor: '#ff3a2f',
    pointerEvents: 'none',
  },
  text: { fontSize: 9, lineHeight: 13, color: 'white' },
})
