/*
 * Shows the text and the title it receives in the route parameters, with no request of its own.
 * ContractRows opens it for the summary of a contract.
 */
import { ScrollView, StyleSheet } from 'react-native'
import { Text } from '@/component/base/Text'
import { Page } from '@/component/page/Page'
import { NothingToShow } from '@/component/page/PageTrouble'
import { useScreen } from '@/screen/useScreen'
import { Color } from '@/service/Color'
import type { ContractRoutes } from './routes'

/** A long text of a contract or a project by itself. */
export function ContractRemark() {
  const [, { params }] = useScreen<object, ContractRoutes['ContractRemark']>({})
  // An undefined or empty text ends here, before the page is built, so the title is not shown in
  // that case.
  if (!params.remark) return <NothingToShow />
  return (
    <Page title={params.title}>
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <Text style={styles.text}>{params.remark}</Text>
      </ScrollView>
    </Page>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  content: { padding: 15 },
  text: { fontSize: 15, lineHeight: 24, color: Color.rowText },
})
