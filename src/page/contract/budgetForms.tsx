/*
 * Creates, edits and shows one budget plan of a contract. Creating and editing share a form that
 * keeps the plan in its screen state and, on saving, gives it to the caller through
 * getContractBudget without a request. The detail page reads a plan from the route and changes
 * nothing.
 */
import { useRef } from 'react'
import { FutureCalendarPicker } from '@/component/calendar/FutureCalendarPicker'
import { NavSaveButton } from '@/component/page/NavSaveButton'
import { Page } from '@/component/page/Page'
import type { PopupHandle } from '@/component/popup/Popup'
import { AmountInputRow } from '@/component/row/AmountInputRow'
import { FormRow } from '@/component/row/FormRow'
import { TextInputRow } from '@/component/row/TextInputRow'
import { passes } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import type { ContractPlan } from '@/service/endpoints/contractApi'
import { toThousands } from '@/service/money'
import { Tool } from '@/service/Tool'
import type { ContractRoutes } from './routes'

interface Params {
  /**
   * Left out for a new plan. Its presence, not the page that is opened, decides whether the form
   * starts filled.
   */
  budgetDetail?: ContractPlan
  getContractBudget: (plan: ContractPlan) => void
}

/**
 * A plan that has not been stored has the id null. The form has no input for the id, so an edited
 * plan goes back with the one it came with.
 */
const newPlan: ContractPlan = { id: null, title: '', amount: '', content: '', remark: '', planDate: null }
/**
 * The blank plan lies underneath, so fields absent from budgetDetail still have a value. A plan of
 * { id: 5, title: "A", amount: "100" } starts with empty content and remark and with planDate
 * null.
 */
const start = ({ budgetDetail = newPlan }: Params) => ({ ...newPlan, ...budgetDetail })

/** One condition of a contract. It is saved with the contract. */
function BudgetForm({ title, placeHolder }: { title: string; placeHolder?: string }) {
  const [plan, screen] = useScreen(start)
  // The calendar is opened through its handle when the date row is pressed. Picking stores the
  // timestamp, and clearing sets planDate back to null.
  const calendar = useRef<PopupHandle>(null)
  const _saveBudget = () => {
    // Reads the state at the time of the press. The name hides the plan of the last render.
    const plan = screen.state
    // Title and amount are required. The date, the details and the remark may stay empty.
    const complete = passes([
      [Tool.isEmptyString(plan.title), '请输入收付款条件'],
      [!plan.amount, '请输入收付款金额'],
    ])
    if (!complete) return
    // The plan is handed over before the page closes. It includes the fields that were not
    // touched, so the caller gets a complete plan and not a set of changes.
    screen.params.getContractBudget(plan)
    screen.navigation.goBack()
  }
  return (
    <Page title={title} scrolls right={<NavSaveButton rightFunc={_saveBudget} />}>
      <TextInputRow
        name="收付款条件"
        isRequest
        words
        maxNum={20}
        placeHolder={placeHolder}
        defaultValue={plan.title}
        onChangeText={(title) => screen.setState({ title })}
      />
      <AmountInputRow
        name="收付款金额（元）"
        isRequest
        placeHolder="请输入"
        defaultValue={plan.amount}
        onChangeText={(amount) => screen.setState({ amount })}
      />
      <FormRow
        name="计划收付款时间"
        isArrow
        value={Tool.getDate(plan.planDate, 'yyyy-MM-dd')}
        edit={() => calendar.current?.show()}
      />
      <TextInputRow
        name="收付款条件详情"
        words
        placeHolder="请输入"
        defaultValue={plan.content}
        onChangeText={(content) => screen.setState({ content })}
      />
      <TextInputRow
        name="备注"
        words
        placeHolder="请输入"
        defaultValue={plan.remark}
        onChangeText={(remark) => screen.setState({ remark })}
      />
      <FutureCalendarPicker
        ref={calendar}
        date={plan.planDate}
        selectDate={({ timestamp }) => screen.setState({ planDate: timestamp })}
        clearDate={() => screen.setState({ planDate: null })}
      />
    </Page>
  )
}

/**
 * The two pages differ in their title and in the placeholder of the first input, and share checks
 * and saving.
 */
export const CreateContractBudget = () => <BudgetForm title="新增合同预算" />
export const EditBudget = () => <BudgetForm title="编辑合同预算" placeHolder="请输入" />

export function BudgetDetail() {
  const [, { params }] = useScreen<object, ContractRoutes['BudgetDetail']>({})
  // The plan is required here, as there is no blank one to fall back on. An absent budgetDetail
  // would throw while destructuring.
  const { title, amount, planDate, content, remark } = params.budgetDetail
  return (
    <Page title="合同预算详情" scrolls>
      <FormRow name="收付款条件" value={title} />
      <FormRow name="收付款金额（元）" value={toThousands(amount)} />
      <FormRow name="计划收付款时间" value={Tool.getDate(planDate, 'yyyy-MM-dd')} />
      <FormRow name="收付款条件详情" value={content} />
      <FormRow name="备注" value={remark} />
    </Page>
  )
}
