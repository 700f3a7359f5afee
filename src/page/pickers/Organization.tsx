import { ScrollView, StyleSheet, View } from 'react-native'
import { OrgTree } from '@/component/fold/OrgTree'
import type { OrgTreeProps } from '@/component/fold/OrgTree'
import { useLoaded } from '@/component/page/useLoaded'
import { Api } from '@/service/Api'
import type { OrgNode } from '@/service/endpoints/commonApi'

interface OrganizationProps extends Omit<OrgTreeProps, 'nodes'> {
  loaded?: (nodes: OrgNode[]) => void
  /** A company without units shows nothing; else that is a failure. */
  mayBeEmpty?: boolean
}

/** The company's organization as the service has it, with the page's marks. */
export function Organization({ loaded, mayBeEmpty, ...marks }: OrganizationProps) {
  const load = async () => {
    const reply = await Api.getOrganization()
    if (reply.data) loaded?.(reply.data)
    return reply
  }
  const { data, covers } = useLoaded(load, { mayBeEmpty })
  return (
    <View style={styles.area}>
      <ScrollView keyboardShouldPersistTaps="handled">{data && <OrgTree {...marks} nodes={data} />}</ScrollView>
      {covers}
    </View>
  )
}

const styles = StyleSheet.create({
  area: { flex: 1 },
})
