/*
 * Takes the number, place, bank and branch of a card and hands them to the page that opened this
 * one. The input stays in the state of this screen until save checks it, calls getBankData from
 * the params and goes back.
 */
import { NavSaveButton } from '@/component/page/NavSaveButton'
import { Page } from '@/component/page/Page'
import { TextInputRow } from '@/component/row/TextInputRow'
import { passes } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import { Tool } from '@/service/Tool'
import type { PaymentRoutes } from '../routes'
import { noBankPlace } from './bankPlace'
import type { BankPlacePick } from './bankPlace'
import { BankPlaceRows } from './BankPlaceRows'

/** Enters a bank card for one payment. It is saved nowhere. */
export function NewBank() {
  const [, screen] = useScreen<BankPlacePick & { accountNo: string }, PaymentRoutes['NewBank']>({
    accountNo: '',
    ...noBankPlace,
  })
  const save = () => {
    const { accountNo, bankProvince, bankCity, bank, subBank } = screen.state
    // Place and bank need no check of their own. BankPlaceRows offers branches after both are
    // chosen and clears the branch when either changes, so a branch implies the rest.
    const isComplete = passes([
      [Tool.isEmptyString(accountNo), '请输入收款方账号'],
      [!subBank, '请选择开户银行'],
    ])
    if (!isComplete) return
    // The card carries names without their ids, and a missing name becomes an empty string.
    screen.params.getBankData({
      accountType: Constants.BANK,
      accountNo,
      bank: bank?.bank ?? '',
      subBranch: subBank?.bankBranch ?? '',
      province: bankProvince?.province ?? '',
      city: bankCity?.city ?? '',
    })
    screen.navigation.goBack()
  }
  return (
    <Page title="新增银行卡" scrolls right={<NavSaveButton rightFunc={save} />}>
      <TextInputRow
        name="收款方账号"
        isRequest
        placeHolder="请输入收款方账号"
        keyboardType="phone-pad"
        onChangeText={(accountNo) => screen.setState({ accountNo })}
      />
      <BankPlaceRows screen={screen} isRequest />
    </Page>
  )
}
