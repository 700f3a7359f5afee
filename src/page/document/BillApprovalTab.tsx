/*
 * Shows the approval as a timeline if stepsOf finds at least one step in it, and otherwise a text
 * that fills the tab, so a process that exists but has no steps counts as none.
 */
import { StyleSheet } from 'react-native'
import { EmptyView } from '@/component/page/EmptyView'
import { ApprovalTimeline } from '@/page/approval/ApprovalTimeline'
import { stepsOf } from '@/page/approval/timeline'
import type { ApprovalProcess } from '@/service/endpoints/approvalApi'

/** The course of a document's approval, if there was one. */
export const BillApprovalTab = ({ process }: { process?: ApprovalProcess | null }) =>
  stepsOf(process).length ? (
    <ApprovalTimeline detail={process} />
  ) : (
    <EmptyView text="暂无审批信息" style={styles.empty} />
  )

const styles = StyleSheet.create({
  empty: { flex: 1 },
})
