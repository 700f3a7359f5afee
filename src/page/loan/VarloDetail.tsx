/*
 * Shows one loan application in two tabs, its papers and its progress. The application is loaded
 * once by the id from the route and handed to both tabs, which call no Api themselves. Until it is
 * there the tabs have no content, and what useLoaded returns as covers is drawn after them. The
 * progress tab turns the application's status into steps through stepsOf.
 */
import { useRef } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/loan'
import { BillAttachmentGrid } from '@/attachment/BillAttachmentGrid'
import { card } from '@/component/base/card'
import { bold } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { Page } from '@/component/page/Page'
import { SwipeTabs } from '@/component/page/SwipeTabs'
import { useLoaded } from '@/component/page/useLoaded'
import { FormRow } from '@/component/row/FormRow'
import { useScreen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import type { LoanApplication } from '@/service/endpoints/loanApi'
import { toDecimal2 } from '@/service/money'
import { Tool } from '@/service/Tool'
import { loanType } from './LoanActions'
import { stepsOf } from './loanSteps'
import type { LoanRoutes } from './routes'

/** An application: its papers and its progress. */
export function VarloDetail() {
  const [, { params, navigation }] = useScreen<object, LoanRoutes['VarloDetail']>({})
  // The id goes in as the second argument and the first stays undefined, the same way applyLoan
  // asks for an application it has just filed.
  const { data, covers } = useLoaded(() => Api.getApplyDetail(undefined, params.id))
  // Stands alone as the title until there is a code. A mortgage with the code A12 is then titled
  // A12-房抵贷.
  const type = loanType(data?.type)
  return (
    <Page
      title={data?.code ? `${data.code}-${type}` : type}
      // Never into the form that was sent.
      back={() => navigation.backTo('VarloPage', ['VarloDetail', 'ApplyLoanHouse', 'ApplyLoanCredit'])}
    >
      <SwipeTabs
        first={params.initialPage}
        tabs={[
          ['资料', data && <LoanDocumentsTab key="papers" data={data} />],
          ['进度', data && <LoanProgressTab key="progress" data={data} />],
        ]}
      />
      {covers}
    </Page>
  )
}

/**
 * The card with the bank, the amount and the repayment is drawn only when data.bank is filled.
 */
function LoanDocumentsTab({ data }: { data: LoanApplication }) {
  const scroller = useRef<ScrollView>(null)
  const isMortgage = data.type === Constants.LOAN_MORTGAGE
  // Title and documents of each grid; the last two are added for a mortgage only. A title is also
  // the React key, and that of the business licence decides below which grid scrolls the page, so
  // a change of its wording has to be made in both places.
  const groups = [
    ['个人征信报告', data.creditDocuments],
    ['银行流水', data.transactionDocuments],
    ...(isMortgage
      ? ([
          ['房产证', data.propertyDocuments],
          ['营业执照', data.bizLicenseDocuments],
        ] as const)
      : []),
  ] as const
  // The licence is the last of the groups, so its content opens at the lower end of the page. The
  // wait of 200 ms gives the grid time to grow before the scroll, as the end would otherwise be
  // that of the shorter page. The page may be gone by then, hence the optional call.
  const showEnd = () => setTimeout(() => scroller.current?.scrollToEnd(), 200)
  return (
    <ScrollView ref={scroller} showsVerticalScrollIndicator={false}>
      <View style={styles.card}>
        <FormRow name="用户姓名" value={data.applier} />
        <FormRow name="手机号" value={data.phone} />
        <FormRow name="贷款类型" value={loanType(data.type)} />
        <FormRow name="申请日期" value={Tool.getDate(data.createTime, 'yyyy-MM-dd hh:mm:ss')} />
        <FormRow name="申请编号" value={data.code} />
      </View>
      {groups.map(([title, documents]) => (
        <View key={title} style={styles.card}>
          <BillAttachmentGrid
            area="loan"
            title={title}
            documents={documents}
            expanded
            onExpanded={title === '营业执照' ? showEnd : undefined}
          />
        </View>
      ))}
      {!!data.bank && (
        <View style={styles.card}>
          <FormRow name="放款银行" value={data.bank} />
          <FormRow name="放款支行" value={data.branch} />
          <FormRow name="贷款总额（元）" value={toDecimal2(data.amount)} />
          <FormRow name="贷款期数" value={data.period} />
          <FormRow name="每月还款额（元）" value={toDecimal2(data.repayment)} />
          <FormRow name="最晚还款日（每月）" value={data.repayDay} />
        </View>
      )}
      <View style={{ height: Constants.tabMarginHeight }} />
    </ScrollView>
  )
}

function LoanProgressTab({ data }: { data: LoanApplication }) {
  // The line under a step takes the colour of the step above it, so the one leading away from the
  // present step is coloured too. With the status SIGN, third of seven, three marks and three
  // lines are coloured. The last step has no line.
  const steps = stepsOf(data)
  return (
    <View style={[styles.card, styles.steps]}>
      {steps.map(({ name, time, isReached }, index) => (
        <View key={name} style={styles.step}>
          <View style={styles.track}>
            <Picture name={isReached ? 'reached' : 'ahead'} width={18} />
            {index < steps.length - 1 && <View style={[styles.way, isReached && styles.done]} />}
          </View>
          <Text style={[styles.name, isReached && styles.reached]}>{name}</Text>
          <Text style={styles.time}>{time}</Text>
        </View>
      ))}
    </View>
  )
}

/**
 * A track is as high as its row, and way fills what the mark leaves of it. The minHeight of step
 * therefore sets how long the line is at least.
 */
const styles = StyleSheet.create({
  card: { ...card, overflow: 'hidden' },
  steps: { padding: 20 },
  step: { flexDirection: 'row', minHeight: 56, gap: 12 },
  track: { alignItems: 'center', gap: 4 },
  way: { flex: 1, width: 1, marginBottom: 4, backgroundColor: '#d5d8e0' },
  done: { backgroundColor: Color.themeColor },
  name: { ...bold, flex: 1, fontSize: 15, lineHeight: 20, color: Color.quietGray },
  reached: { color: Color.themeColor },
  time: { fontSize: 12, lineHeight: 20, color: Color.quietGray },
})
