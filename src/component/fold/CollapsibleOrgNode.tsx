/*
 * Draws a unit's row, with a picture of an arrow, its title and its mark, and sets the rows of the
 * units below under it. It keeps no state and takes no press on the arrow; the props besides
 * `title` and `children` go to `NodeCheckBox` as they are.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/common'
import { bold } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'
import type { OrgNode } from '@/service/endpoints/commonApi'
import { NodeCheckBox } from './NodeCheckBox'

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

const line = { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: Color.line }

/**
 * Each level moves its children 20 to the right, 10 from `block` and 10 from `body`. The line of
 * `body` closes the whole group.
 */
const styles = StyleSheet.create({
  block: { paddingLeft: 10, backgroundColor: 'white' },
  row: { height: 45, flexDirection: 'row', alignItems: 'center', ...line },
  title: { ...bold, flex: 1, marginLeft: 10, fontSize: 14, color: Color.text },
  body: { paddingLeft: 10, ...line },
})
