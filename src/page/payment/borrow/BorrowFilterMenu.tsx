/*
 * Lets the user narrow borrowings by range, state and amount, and hands the result over as one
 * filter. The choices live in the menu's own state, so tapping an option or typing an amount
 * changes nothing outside until the choices are confirmed. Its starting choices match the filter
 * exported for the list's first load.
 */
import { useState } from 'react'
import type { Ref } from 'react'
import { useDropMenu } from '@/component/filter/dropMenu'
import type { DropMenu } from '@/component/filter/dropMenu'
import { OptionGrid } from '@/component/filter/OptionGrid'
import type { Option } from '@/component/filter/OptionGrid'
import { AmountRange, SearchPanel, SearchSection } from '@/component/filter/SearchPanel'
import { passes } from '@/screen/forms'
import type { BorrowFilter } from '@/service/endpoints/borrowApi'

/**
 * The menu's first choice and ownDebts both take their value from here, so that the list and the
 * open menu agree at the start.
 */
const mine = { name: '我的', value: 'EMP' }
const ranges = [{ name: '全公司', value: 'CORP' }, mine]
const owed = { name: '待还款', value: 'false' }
const states = [{ name: '全部方向', value: '' }, owed, { name: '已还款', value: 'true' }]

const amounts = { startAmount: '', endAmount: '' }

/** What the list shows at first: the user's own debts. */
export const ownDebts: BorrowFilter = { ...amounts, searchGroup: mine.value, verified: owed.value }

interface BorrowFilterMenuProps {
  ref?: Ref<DropMenu>
  /** The user may see what others have borrowed. */
  corpDocAuth: boolean
  searchReslut: (filter: BorrowFilter) => void
}

/** Narrows the list of borrowings. What is chosen counts with "确定" alone. */
export function BorrowFilterMenu({ ref, corpDocAuth, searchReslut }: BorrowFilterMenuProps) {
  const menu = useDropMenu(ref)
  const [range, setRange] = useState<Option<string> | null>(mine)
  const [state, setState] = useState<Option<string> | null>(owed)
  const [{ startAmount, endAmount }, setAmounts] = useState(amounts)
  // Changes the choices in the panel alone: the menu stays open and the list keeps its filter
  // until confirm runs.
  const reset = () => {
    setRange(null)
    setState(owed)
    setAmounts(amounts)
  }
  const confirm = () => {
    // The amounts are text, so they are compared as numbers: "100" to "20" is refused, though as
    // text "100" would sort first. Equal bounds pass, and so does a range with one side left
    // empty.
    const isReversed = !!startAmount && !!endAmount && Number(startAmount) > Number(endAmount)
    if (!passes([[isReversed, '最低金额不能大于最高金额']])) return
    menu.close()
    searchReslut({ searchGroup: range?.value, verified: state?.value, startAmount, endAmount })
  }
  return (
    <SearchPanel {...menu} height={390} veilCloses={false} reset={reset} confirm={confirm}>
      {corpDocAuth && (
        <SearchSection title="范围">
          <OptionGrid options={ranges} chosen={range} choose={setRange} />
        </SearchSection>
      )}
      <SearchSection title="状态">
        <OptionGrid options={states} chosen={state} choose={setState} />
      </SearchSection>
      <SearchSection title="借款金额">
        <AmountRange
          least={startAmount}
          most={endAmount}
          change={(startAmount, endAmount) => setAmounts({ startAmount, endAmount })}
        />
      </SearchSection>
    </SearchPanel>
  )
}
