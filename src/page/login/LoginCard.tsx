import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

/** The white card that holds the input rows of a login form. */
export const LoginCard = ({ children }: { children: ReactNode }) => <View style={styles.card}>{children}</View>

const styles = StyleSheet.create({
  card: {
    marginTop: 20,
    marginHorizontal: 15,
    paddingVertical: 4,
    borderRadius: 12,
    backgroundColor: 'white',
    boxShadow: '0 4px 16px rgba(30, 40, 90, 0.06)',
  },
})
