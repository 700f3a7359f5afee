/*
 * Turns a tree of units into rows by calling itself for the children of each unit. The same
 * `isMarked` and `checkBoxPress` go down to every level, so one pair of functions in the page
 * serves the whole tree and no mark is stored here.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'
import type { OrgNode } from '@/service/endpoints/commonApi'
import { CollapsibleOrgNode } from './CollapsibleOrgNode'
import { NodeCheckBox } from './NodeCheckBox'

export interface OrgTreeProps {
  nodes: readonly OrgNode[]
  isMarked: (node: OrgNode) => boolean
  /** Without it the marks only show. */
  checkBoxPress?: (node: OrgNode) => void
}

/** The company's organization, each unit with a mark of its own. It scrolls with the page. */
export function OrgTree({ nodes, isMarked, checkBoxPress }: OrgTreeProps) {
  return nodes.map((node) => {
    // Asked for each node by itself: a marked unit does not mark the ones below it unless
    // `isMarked` says so.
    const box = { data: node, check: isMarked(node), checkBoxPress }
    // A missing and an empty `children` both make a plain row, which ends the recursion.
    if (node.children?.length) {
      return (
        <CollapsibleOrgNode key={node.id} title={node.name} {...box}>
          <OrgTree nodes={node.children} isMarked={isMarked} checkBoxPress={checkBoxPress} />
        </CollapsibleOrgNode>
      )
    }
    return (
      <View key={node.id} style={styles.row}>
        <Text style={styles.name} numberOfLines={1}>
          {node.name}
        </Text>
        <NodeCheckBox {...box} />
      </View>
    )
  })
}

const styles = StyleSheet.create({
  row: {
    height: 45,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 25,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Color.line,
    backgroundColor: 'white',
  },
  name: { flex: 1, fontSize: 14, color: Color.grayText },
})
