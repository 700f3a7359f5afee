/*
 * Shows a project's name and cost in a `FollowCard`, with four progress rows that can be folded
 * away. Payments and receipts are measured against the project's cost, but each invoice figure
 * against the money actually paid or received. Only the folding is kept here; opening and
 * following go back to the caller with the project.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/common'
import { FitText } from '@/component/base/FitText'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'
import type { FollowedProject } from '@/service/endpoints/userApi'
import { mul, toThousands } from '@/service/money'
import { FollowCard } from './FollowCard'
import { percentOf } from './progress'
import { ProgressRow } from './ProgressRow'

interface ProjectCardProps<Project extends FollowedProject> {
  item: Project
  index: number
  projectDetail: (project: Project) => void
  /**
   * Left out, `FollowCard` gets no handler either. `index` is passed on so that the caller can
   * find the row.
   */
  changeFocus?: (project: Project, index: number) => void
}

/** A project with what was paid and received for it, and how much of both is covered by invoices. */
export function ProjectCard<Project extends FollowedProject>({
  item,
  index,
  projectDetail,
  changeFocus,
}: ProjectCardProps<Project>) {
  const { name, cost, paid, payVerified, gained, gainVerified, followed } = item
  // `followed` decides only the first state: followed projects start unfolded. A later change of
  // it neither folds nor unfolds a card that is already mounted.
  const [expanded, setExpanded] = useState(!!followed)
  // `cost` counts in units of 10,000, the sums in single ones, so it is converted before they are
  // compared: a cost of 12 makes 120,000, of which 30,000 paid is 25 per cent. Without a cost
  // `percentOf` gives 0.
  const total = mul(cost, 10_000)
  return (
    <FollowCard
      name={name}
      open={() => projectDetail(item)}
      followed={followed}
      changeFocus={changeFocus && (() => changeFocus(item, index))}
    >
      <View style={styles.line}>
        <FitText style={styles.cost}>{cost ? `${toThousands(cost)}万元` : '暂无项目金额'}</FitText>
        <PressArea style={styles.toggle} hitSlop={10} aria-expanded={expanded} onPress={() => setExpanded(!expanded)}>
          <Text style={styles.toggleText}>{expanded ? '收起' : '展开'}</Text>
          <Picture name={expanded ? 'up_arrow' : 'down_arrow'} width={10} height={6} color={Color.themeColor} />
        </PressArea>
      </View>
      {expanded && (
        <View style={styles.figures}>
          <ProgressRow label="已付款" percent={percentOf(paid, total)} amount={paid} color="#4dbdef" />
          <ProgressRow label="已进项" percent={percentOf(payVerified, paid)} amount={payVerified} color="#ff9967" />
          <ProgressRow label="已收款" percent={percentOf(gained, total)} amount={gained} color="#96a2ff" />
          <ProgressRow label="已销项" percent={percentOf(gainVerified, gained)} amount={gainVerified} color="#ff6d65" />
        </View>
      )}
    </FollowCard>
  )
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 6 },
  cost: { flex: 1, fontSize: 14, lineHeight: 20, color: Color.grayText },
  toggle: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  toggleText: { fontSize: 13, color: Color.themeColor },
  figures: { marginTop: 8 },
})
