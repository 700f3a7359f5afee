/*
 * Shows the rows in which a form picks the place, bank and branch of a card. The picks live in the
 * state of the screen that is passed in; the component itself holds two menu refs and whether a
 * place was picked. Place and bank are chosen in pop-up menus, while the branch is chosen on
 * another page, which getSubBankList opens and which writes into the same state.
 */
import { useRef, useState } from 'react'
import { BottomListMenu } from '@/component/popup/BottomListMenu'
import type { BottomListMenuHandle } from '@/component/popup/BottomListMenu'
import { FormRow } from '@/component/row/FormRow'
import { ProvinceCityPicker } from '@/component/wheel/ProvinceCityPicker'
import type { ProvinceCityPickerHandle } from '@/component/wheel/ProvinceCityPicker'
import type { Screen } from '@/screen/useScreen'
import type { Bank } from '@/service/endpoints/commonApi'
import { Tool } from '@/service/Tool'
import type { BankPlacePick } from './bankPlace'
import { getBankList, getProvinceCity, getSubBankList } from './DictionaryActions'

interface BankPlaceRowsProps {
  screen: Pick<Screen<BankPlacePick>, 'state' | 'setState' | 'navigation' | 'dispatch'>
  isRequest?: boolean
  /** What the bank and its branch are called. */
  names?: readonly [bank: string, branch: string]
  /** Another place leaves the bank as it is. */
  keepsBank?: boolean
}

/** Place, bank and branch of a card. What was picked for an earlier choice goes with it. */
export function BankPlaceRows({
  screen,
  isRequest,
  names: [bankName, branchName] = ['开户行', '开户支行'],
  keepsBank,
}: BankPlaceRowsProps) {
  const areaMenu = useRef<ProvinceCityPickerHandle>(null)
  const bankMenu = useRef<BottomListMenuHandle<Bank>>(null)
  const [hasPicked, setHasPicked] = useState(false)
  const { bankProvince, bankCity, bank, subBank } = screen.state
  const row = { isRequest, isArrow: true }

  // Until a place is picked, each press loads the provinces, and getProvinceCity opens the picker
  // with them. After that the picker is opened without any, so it relies on those it was given
  // before.
  const choosePlace = () => {
    if (hasPicked) areaMenu.current?.show()
    else screen.dispatch(getProvinceCity({ areaMenu: areaMenu.current! }))
  }
  // Branches are looked up by the ids of bank and city, so both must be chosen first. The bank is
  // asked for before the place.
  const chooseBranch = () => {
    if (!bank) Tool.showToast(`请先选择${bankName}`)
    else if (!bankCity) Tool.showToast(`请先选择${bankName}所在地`)
    else screen.dispatch(getSubBankList(bank.id, bankCity.id, screen))
  }
  return (
    <>
      <FormRow
        name="开户行所在地"
        value={`${bankProvince?.province ?? ''}${bankCity?.city ?? ''}`}
        edit={choosePlace}
        {...row}
      />
      <FormRow
        name={bankName}
        value={bank?.bank}
        edit={() => screen.dispatch(getBankList({ bankMenu: bankMenu.current! }))}
        {...row}
      />
      <FormRow name={branchName} value={subBank?.bankBranch} edit={chooseBranch} {...row} />
      <ProvinceCityPicker
        ref={areaMenu}
        selectArea={(bankProvince, bankCity) => {
          setHasPicked(true)
          // A branch belongs to one bank in one city, so it is cleared here and also when a bank
          // is picked. With keepsBank the spread value is false and the bank stays.
          screen.setState({ bankProvince, bankCity, subBank: null, ...(!keepsBank && { bank: null }) })
        }}
      />
      <BottomListMenu ref={bankMenu} selectProgress={(bank) => screen.setState({ bank, subBank: null })} />
    </>
  )
}
