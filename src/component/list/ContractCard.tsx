/*
 * Shows a contract inside a `FollowCard`: amount and approval state, project and signing date,
 * then two progress rows. The rows form a chain, as settlement is measured against the plan and
 * invoices against what was settled. The card keeps no state; a press or a tap on the star hands
 * the whole contract back to the page.
 */
import { StyleSheet, View } from 'react-native'
import { FitText } from '@/component/base/FitText'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'
import type { FollowedContract } from '@/service/endpoints/userApi'
import { toThousands } from '@/service/money'
import { StatusTool } from '@/service/StatusTool'
import { Tool } from '@/service/Tool'
import { FollowCard } from './FollowCard'
import { percentOf } from './progress'
import { ProgressRow } from './ProgressRow'

interface ContractCardProps<Contract extends FollowedContract> {
  itemData: Contract
  /**
   * Not used for drawing, only handed back to `changeFocus`.
   */
  index: number
  contractDetail: (contract: Contract) => void
  /**
   * Without it `FollowCard` gets no handler either, and so draws no star. That is why it is
   * wrapped only when it is there.
   */
  changeFocus?: (contract: Contract, index: number) => void
}

/** A contract with its state, and how far it is settled and covered by invoices. */
export function ContractCard<Contract extends FollowedContract>({
  itemData,
  index,
  contractDetail,
  changeFocus,
}: ContractCardProps<Contract>) {
  // With 290 settled of 1000 planned, `settled` is 29, and 166.3 covered by invoices gives 57, its
  // share of the 290. A plan of 0 counts as no budget, but one of -5 does not and goes on to
  // `percentOf`.
  const { name, amount, status, proj, signDate, planned, occurred, verified, followed } = itemData
  // What was settled without a budget is settled as a whole.
  const settled = occurred && !planned ? 100 : percentOf(occurred, planned)
  return (
    <FollowCard
      name={name}
      open={() => contractDetail(itemData)}
      followed={followed}
      changeFocus={changeFocus && (() => changeFocus(itemData, index))}
    >
      <View style={styles.line}>
        <FitText style={styles.amount}>{amount ? `${toThousands(amount)}元` : '暂无合同金额'}</FitText>
        <Text style={[styles.status, { color: StatusTool.getApprovalStatusColor(status) }]}>
          {StatusTool.getApprovalStatusValue(status)}
        </Text>
      </View>
      <View style={styles.line}>
        <Text style={styles.project} numberOfLines={1}>{`所属项目：${proj ?? ''}`}</Text>
        <Text style={styles.date}>{Tool.getDate(signDate, 'yyyy-MM-dd')}</Text>
      </View>
      <View style={styles.figures}>
        <ProgressRow label="结算进度" percent={settled} amount={occurred} color="#4dbdef" />
        <ProgressRow
          label="开票进度"
          percent={percentOf(verified, occurred)}
          amount={verified}
          color="rgb(254,152,103)"
        />
      </View>
    </FollowCard>
  )
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 6 },
  amount: { flex: 1, fontSize: 14, lineHeight: 20, color: Color.grayText },
  status: { fontSize: 13 },
  project: { flex: 1, fontSize: 13, lineHeight: 18, color: Color.quietGray },
  date: { fontSize: 13, color: Color.quietGray },
  figures: { marginTop: 8 },
})
