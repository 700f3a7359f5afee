/*
 * Shows the plans of a contract as cards and keeps a working list of them in the screen's state.
 * Pages for adding and editing hand a plan back through callbacks, and these, like removal, go
 * through one helper that builds a new array. The opener hears of nothing until the user leaves,
 * when it gets the whole working list at once. Without isEdit the cards only open a detail page.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { card } from '@/component/base/card'
import { bold } from '@/component/base/fonts'
import { PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { EmptyView } from '@/component/page/EmptyView'
import { NavAddButton } from '@/component/page/NavAddButton'
import { Page } from '@/component/page/Page'
import { confirm } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import { Color } from '@/service/Color'
import type { ContractPlan } from '@/service/endpoints/contractApi'
import { toThousands } from '@/service/money'
import { Tool } from '@/service/Tool'
import { livePlans } from './contractForm'
import type { ContractRoutes } from './routes'

type Params = ContractRoutes['ContractBudgetList']

/** The conditions of a contract. Its form gets them back when the user leaves. */
export function ContractBudgetList() {
  // A missing plans parameter starts as an empty list. Later changes replace the array instead of
  // altering it, so the one the opener passed in stays as it was.
  const [{ plans }, screen] = useScreen(({ plans = [] }: Params) => ({ plans }))
  const { navigation, params } = screen
  // The callback is optional; without it the working list is dropped on leaving.
  const { isEdit, getContractBudget } = params
  // Reads the list at the moment of the change, since the callbacks run long after the render that
  // made them. Adding b and then c to [a] therefore gives [a, b, c]; with the plans of an old
  // render the second call would lose b.
  const change = (change: (plans: ContractPlan[]) => ContractPlan[]) =>
    screen.setState({ plans: change(screen.state.plans) })

  // Once the page has lost focus, a further tap on back does nothing. Without this check goBack
  // could run twice and close the form underneath too.
  const leave = () => {
    if (!navigation.isFocused()) return
    // The full list goes back, not the shown one, so that stored plans marked as deleted reach the
    // form.
    getContractBudget?.(screen.state.plans)
    navigation.goBack()
  }
  const add = () =>
    navigation.navigate('CreateContractBudget', { getContractBudget: (plan) => change((plans) => [...plans, plan]) })
  // The very object from the state is passed on, because the edited plan is put back by comparing
  // against it.
  const open = (budgetDetail: ContractPlan) => {
    if (!isEdit) return navigation.push('BudgetDetail', { budgetDetail })
    navigation.navigate('EditBudget', {
      budgetDetail,
      // Compares objects, not ids, as a plan that was just added may have no id. The edited plan
      // takes the same position; if the old object is no longer in the list, nothing changes.
      getContractBudget: (edited) => change((plans) => plans.map((plan) => (plan === budgetDetail ? edited : plan))),
    })
  }
  /** The service has to hear of a stored one that goes. */
  const remove = (removed: ContractPlan) =>
    confirm('确认删除该条预算吗？', () =>
      change((plans) =>
        removed.id
          ? plans.map((plan) => (plan === removed ? { ...plan, deleted: true } : plan))
          : plans.filter((plan) => plan !== removed),
      ),
    )
  // Both the cards and the choice of the empty view go by this list. A plan without an id is keyed
  // by its position in it, so the third card would be new2.
  const shown = livePlans(plans)
  return (
    <Page title="合同预算" back={leave} right={isEdit && <NavAddButton rightFunc={add} />}>
      {shown.length > 0 ? (
        <ScrollView contentContainerStyle={styles.list}>
          {shown.map((plan, index) => (
            <PressRow
              key={plan.id ?? `new${index}`}
              style={styles.card}
              onPress={() => open(plan)}
              onLongPress={isEdit ? () => remove(plan) : undefined}
            >
              <View style={styles.line}>
                <Text style={styles.amount}>{toThousands(plan.amount)}</Text>
                <Text style={styles.grey}>收付款金额（元）</Text>
              </View>
              <Text style={styles.title}>{plan.title}</Text>
              <Text style={styles.grey}>{`收付款条件详情  ${plan.content ?? ''}`}</Text>
              <Text style={styles.grey}>{`计划收款日期  ${Tool.getDate(plan.planDate, 'yyyy-MM-dd')}`}</Text>
            </PressRow>
          ))}
        </ScrollView>
      ) : (
        <EmptyView style={styles.empty} />
      )}
    </Page>
  )
}

const styles = StyleSheet.create({
  list: { paddingBottom: 15 },
  card: { ...card, padding: 15, gap: 6 },
  line: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  amount: { ...bold, flexShrink: 1, fontSize: 22, lineHeight: 30, color: Color.themeColor },
  title: { ...bold, fontSize: 16, lineHeight: 22, color: Color.text },
  grey: { fontSize: 13, lineHeight: 20, color: Color.quietGray },
  empty: { flex: 1 },
})
