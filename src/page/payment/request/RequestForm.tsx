/*
 * Shows the older request form, empty for a new request and filled from `saved` for an edit, and
 * submits it. The whole form is one `RequestFormState` held by `useScreen`; the rows, the popups
 * and the pages opened from here write into it through `setState`. A lookup by the payee's name
 * brings the accounts known for him, and `AccountRow` hands them to the page on which one is
 * picked. Saving runs `requestChecks` over that state and then dispatches `submitRequest`, where
 * the id of `saved` decides between a change and a new request.
 */
import { useRef } from 'react'
import { StyleSheet } from 'react-native'
import { Text } from '@/component/base/Text'
import { TitledCheckBox } from '@/component/base/TitledCheckBox'
import { CalendarPicker } from '@/component/calendar/CalendarPicker'
import { NavSaveButton } from '@/component/page/NavSaveButton'
import { Page } from '@/component/page/Page'
import type { PopupHandle } from '@/component/popup/Popup'
import { ReasonGridModal } from '@/component/popup/ReasonGridModal'
import type { ReasonGridModalHandle } from '@/component/popup/ReasonGridModal'
import { AmountInputRow } from '@/component/row/AmountInputRow'
import { FormRow } from '@/component/row/FormRow'
import { PayTypePicker } from '@/component/row/PayTypePicker'
import { TextInputRow } from '@/component/row/TextInputRow'
import { getBusinessReason } from '@/page/approval/ApprovalDetailActions'
import { ApprovalRow } from '@/page/approval/form/ApprovalRow'
import { confirmLeave, useOnce, passes } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import type { Screen } from '@/screen/useScreen'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import type { BusinessPayDetailData } from '@/service/endpoints/businessApi'
import { Tool } from '@/service/Tool'
import { getContactAccountWithName } from '../form/ContactMatchActions'
import { ContactNameInput } from '../form/ContactNameInput'
import { DatasetRow } from '../form/DatasetRow'
import { ProjectRows } from '../form/ProjectRows'
import { filesText, newRequest, renamePayee, requestChecks, savedRequest } from './request'
import type { RequestFormState } from './request'
import { submitRequest } from './requestActions'
import type { RequestKind } from './requestKinds'

interface Parts {
  /**
   * The key is the name given to `screen.part` where the modal is rendered, so the two must stay
   * the same.
   */
  businessReason: ReasonGridModalHandle<{ name: string; checked: boolean }>
}

interface RequestFormProps {
  kind: RequestKind
  /** The request to change. */
  saved?: BusinessPayDetailData
  /**
   * Passed on to `submitRequest`, which calls it after the service has taken the change and before
   * the form is left.
   */
  refreshDetail?: () => void
}

/** The older form with which people ask for money: its reasons are texts, and no fee standard is checked. */
export function RequestForm({ kind, saved, refreshDetail }: RequestFormProps) {
  // `saved` picks the state to start with: `savedRequest` turns the detail into form fields, and a
  // new request begins as `newRequest`.
  const [state, screen] = useScreen<RequestFormState, unknown, Parts>(
    () => (saved ? savedRequest(saved, kind) : newRequest),
    (page) => {
      // `savedRequest` leaves both account lists empty, so the accounts for the saved payee's name
      // are looked up here. Without a client there is no name to look up.
      if (saved?.dealing.client) page.dispatch(getContactAccountWithName(saved.dealing.client, page))
    },
  )
  const { dispatch, setState, navigation } = screen
  const calendar = useRef<PopupHandle>(null)
  // The checks and the submission both read `screen.state` at the moment of saving. A missing
  // `saved` gives an undefined id, which files a new request; it also makes the checks ask for an
  // approval flow instead of a project.
  const save = useOnce(async () => {
    if (passes(requestChecks(screen.state, kind, !!saved)))
      await dispatch(submitRequest(kind, screen, saved?.dealing.id, refreshDetail))
  })
  // The upload page gets the files chosen so far and answers with a list that replaces `fileArray`
  // as a whole, so files already there must be part of that answer.
  const chooseFiles = () =>
    navigation.navigate('NewUploadFile', {
      hasUpLoadFiles: screen.state.fileArray,
      getHasUploadFiles: (fileArray) => setState({ fileArray }),
    })
  // `clean` lets the search page offer to clear the choice, which it does by calling
  // `selectProject` with null.
  const chooseProject = () =>
    navigation.navigate('SearchProject', {
      clean: true,
      // The null of a cleared choice is stored as it is. Otherwise the id and the short name are
      // kept under the names that the form state uses, `projId` and `proj`.
      selectProject: (project) => setState({ project: project && { projId: project.id, proj: project.shortName } }),
    })
  // Runs as the payee's name is typed. `renamePayee` comes first because it compares the accounts
  // in the form with the lists found for the previous name; once the lookup for the new name has
  // replaced those lists, an account of the previous payee could no longer be told from one typed
  // by hand.
  const typeName = (name: string) => {
    setState(renamePayee(name, screen.state, saved?.dealing.payeeAccount))
    void dispatch(getContactAccountWithName(name, screen))
  }
  // Shared by the rows that must be filled and that open something when pressed.
  const row = { isRequest: true, isArrow: true }
  return (
    <Page
      title={saved ? kind.editTitle : kind.newTitle}
      scrolls
      back={() => confirmLeave(navigation.goBack)}
      right={<NavSaveButton rightFunc={() => void save()} />}
    >
      <FormRow name="事由" value={state.cause} edit={() => dispatch(getBusinessReason(state.cause, screen))} {...row} />
      <DatasetRow screen={screen} name="出借单位" />
      <AmountInputRow
        name="金额"
        isRequest
        placeHolder="请输入金额"
        defaultValue={state.amount}
        onChangeText={(amount) => setState({ amount })}
      />
      <ContactNameInput
        screen={screen}
        name={kind.payee}
        isRequest
        value={state.name}
        onChangeText={typeName}
        selectContact={(name) => setState({ name, alipayAccount: '', bankAccount: '' })}
        getContactAccountInfo={(alipayAccountArray, bankAccountArray) =>
          setState({ alipayAccountArray, bankAccountArray })
        }
      />
      <PayTypePicker tradeType={state.payType} selectPayType={(payType) => setState({ payType })} />
      <AccountRow screen={screen} />
      <TitledCheckBox
        check={state.saveToContact}
        checkBoxPress={(saveToContact) => setState({ saveToContact })}
        renderTitle={() => <Text style={styles.save}>保存到常用联系人</Text>}
        style={styles.box}
      />
      <FormRow
        name={kind.day}
        value={Tool.getDate(state.date, 'yyyy-MM-dd')}
        edit={() => calendar.current?.show()}
        {...row}
      />
      {!saved && <ApprovalRow screen={screen} type={Constants.Progress_Business_Pay} />}
      <TextInputRow
        name="备注"
        words
        placeHolder="请输入备注"
        defaultValue={state.remark}
        onChangeText={(remark) => setState({ remark })}
      />
      {saved && kind.asksForProject ? (
        <ProjectRows screen={screen} required />
      ) : (
        <FormRow name="所属项目" isArrow value={state.project?.proj} edit={chooseProject} />
      )}
      <FormRow name="附件上传" isArrow value={filesText(state.fileArray) ?? (saved && '无')} edit={chooseFiles} />
      <ReasonGridModal ref={screen.part('businessReason')} selectReason={({ name }) => setState({ cause: name })} />
      <CalendarPicker
        ref={calendar}
        date={state.date}
        selectDate={({ timestamp }) => setState({ date: timestamp })}
        clearDate={() => setState({ date: null })}
      />
    </Page>
  )
}

/** The account of the chosen way of paying: one of those known for the payee's name, or a typed one. */
function AccountRow({ screen }: { screen: Pick<Screen<RequestFormState>, 'state' | 'setState' | 'navigation'> }) {
  // The way of paying decides which row appears: the Alipay account, the bank card, or none.
  const { state, setState, navigation } = screen
  const row = { isRequest: true, isArrow: true }
  if (state.payType === Constants.ALIPAY) {
    // The list is read from `screen.state` when the row is pressed, not when it is drawn, because
    // the lookup by name may finish in between.
    const edit = () =>
      navigation.navigate('SelectAlipayAccount', {
        accountArray: screen.state.alipayAccountArray,
        getAlipayAccount: (alipayAccount) => setState({ alipayAccount }),
      })
    return <FormRow name="支付宝账号" value={state.alipayAccount} edit={edit} {...row} />
  }
  // Any other way of paying, such as cash, needs no account. `requestChecks` asks for none then,
  // and `requestBody` sends an empty one.
  if (state.payType !== Constants.BANK) return null
  const edit = () =>
    navigation.navigate('SelectBankAccount', {
      accountArray: screen.state.bankAccountArray,
      // The defaults matter: an account that comes back without bank details empties these fields.
      // Left undefined or untouched, they could pair the new card number with the bank and branch
      // of the card chosen before.
      getBankAccount: (bankAccount, bankName = '', subBankName = '', bankProvince = '', bankCity = '') =>
        setState({ bankAccount, bankName, subBankName, bankProvince, bankCity }),
    })
  // Formatting is for display; the state keeps the number as it was picked.
  return <FormRow name="收款卡号" value={Tool.formatBankNo(state.bankAccount)} edit={edit} {...row} />
}

const styles = StyleSheet.create({
  box: { minHeight: 44, backgroundColor: 'white' },
  save: { marginLeft: 8, fontSize: 14, lineHeight: 20, color: Color.grayText },
})
