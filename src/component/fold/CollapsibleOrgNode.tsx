import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/common'
import type { OrgNode } from '@/service/endpoints/commonApi'
import { bold } from '@/component/base/fonts'
import { NodeCheckBox } from './NodeCheckBox'
import { Text } from '@/component/base/Text'

interface CollapsibleOrgNodeProps {
  title: string
  data: OrgNode
  check: boolean
  checkBoxPress?: (node: OrgNode) => void
  /** The rows of the units below. They always show. */
  children?: ReactNode
}

/** A unit of the organization that has others below it. */
export const CollapsibleOrgNode = ({ title, children, ...box }: CollapsibleOrgNodeProps) => (
  <View style={styles.block}>
    <View style={styles.row}>
      <Picture name="down_arrow" width={12} />
      <Text style={styles.title} numberOfLines={1}>
        {title}
      </Text>
      <NodeCheckBox {...box} />
    </View>
    <View style={styles.body}>{children}</View>
  </View>
)

const line = { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: '#e8eaef' }

const styles = StyleSheet.create({
  block: { paddingLeft: 10, backgroundColor: 'white' },
  row: { height: 45, flexDirection: 'row', alignItems: 'center', ...line },
  title: { ...bold, flex: 1, marginLeft: 10, fontSize: 14, color: '#333333' },
  body: { paddingLeft: 10, ...line },
})
