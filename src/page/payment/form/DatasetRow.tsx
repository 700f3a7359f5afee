import { useRef } from 'react'
import { BottomListMenu } from '@/component/popup/BottomListMenu'
import type { BottomListMenuHandle } from '@/component/popup/BottomListMenu'
import { FormRow } from '@/component/row/FormRow'
import type { Screen } from '@/screen/useScreen'
import type { AccountingSet } from '@/service/endpoints/datasetApi'
import { getDatasetList } from './DatasetActions'

interface DatasetRowProps {
  screen: Pick<Screen<{ fromCompany: AccountingSet | null }>, 'state' | 'setState' | 'dispatch'>
  /** What the unit does with the money: "付款单位", "收款单位" … */
  name: string
}

/** The company's unit that pays or collects, and the accounting sets behind it. */
export function DatasetRow({ screen, name }: DatasetRowProps) {
  const companyFormMenu = useRef<BottomListMenuHandle<AccountingSet>>(null)
  const choose = () => screen.dispatch(getDatasetList({ companyFormMenu: companyFormMenu.current! }))
  return (
    <>
      <FormRow name={name} isRequest isArrow value={screen.state.fromCompany?.name} edit={choose} />
      <BottomListMenu ref={companyFormMenu} selectProgress={(fromCompany) => screen.setState({ fromCompany })} />
    </>
  )
}
