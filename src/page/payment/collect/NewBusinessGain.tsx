/*
 * Holds the form for a business receipt and sends it in one of two ways, by payment code or by
 * hand. The state starts from `newGainForm`, `opened` then fills in likely values, and the rows
 * patch it through `setState`. Both buttons lead to `send`, which hands the whole `screen` to the
 * chosen thunk, so the thunk can reach the state as well as the uploader and the code popup.
 * Closing the popup runs `codeClosed`, which refreshes the list behind and offers to leave.
 */
import { StyleSheet, View } from 'react-native'
import { AttachmentUploader } from '@/attachment/AttachmentUploader'
import type { AttachmentUploaderHandle } from '@/attachment/AttachmentUploader'
import { Text } from '@/component/base/Text'
import { TitledCheckBox } from '@/component/base/TitledCheckBox'
import { useEndInSight } from '@/component/list/useEndInSight'
import { NavListButton } from '@/component/page/NavListButton'
import { Page } from '@/component/page/Page'
import { ListMovedTip } from '@/component/popup/ListMovedTip'
import { AmountInputRow } from '@/component/row/AmountInputRow'
import { TextAreaRow } from '@/component/row/TextAreaRow'
import { confirmLeave, useOnce, preset } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import type { Screen } from '@/screen/useScreen'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import { savedChoices } from '@/service/StoreUtils'
import { CauseRow } from '../form/CauseRow'
import { ContactNameRow } from '../form/ContactNameRow'
import { presetPlan } from '../form/ContractChoiceRows'
import { getFirstDataset } from '../form/DatasetActions'
import { DatasetRow } from '../form/DatasetRow'
import { RelationRows } from '../form/RelationRows'
import { WriteOffSwitch } from '../form/WriteOffSwitch'
import type { PaymentRoutes } from '../routes'
import { createBusinessGainManual, createBusinessGainOnlie } from './BusinessGainActions'
import { CollectButtons } from './CollectButtons'
import { isComplete, newGainForm } from './gainForm'
import type { GainForm, GainFormCache } from './gainForm'
import { PaymentCodePopup } from './PaymentCodePopup'
import type { PaymentCodeHandle } from './PaymentCodePopup'

type Params = PaymentRoutes['NewBusinessGain']
/**
 * Handles of child components, reached by way of `screen`. The keys have to equal the names given
 * to `screen.part` in the markup; `showPaymentCode`, for one, expects its popup under
 * `paymentCode`.
 */
interface Parts {
  files: AttachmentUploaderHandle
  paymentCode: PaymentCodeHandle
}

/**
 * Fills in what can be guessed once the form's state exists. The three steps don't wait for each
 * other, so none may count on the result of another.
 */
function opened(screen: Screen<GainForm, Params>) {
  screen.dispatch(getFirstDataset(preset(screen, 'fromCompany')))
  // Only a route that brings a contract has one in the state this early, because `newGainForm`
  // copies it from the parameters. Its first condition is then looked up.
  if (screen.state.contract) presetPlan(screen)
  // The stored choices arrive later, when the user may already have typed. What is in the form
  // therefore wins over what was stored.
  void savedChoices<GainFormCache>(Constants.New_BusinessGain_Data).then((choices) => {
    // Has to be read in here and not before the wait, or fresh input would be overwritten by the
    // cache. An unset cause is null, hence `??`, while an unset name is an empty string, hence
    // `||`. With a stored client 'A', an empty field becomes 'A', but a field that already says
    // 'B' keeps 'B'.
    const { cause, receiverName } = screen.state
    if (choices) screen.setState({ cause: cause ?? choices.cause, receiverName: receiverName || choices.client })
  })
}

/** Collects money: the payer scans a code, or pays by hand. */
export function NewBusinessGain() {
  const [state, screen] = useScreen<GainForm, Params, Parts>(newGainForm, opened)
  const { navigation, dispatch, setState } = screen
  const { scroller, bringEnd } = useEndInSight()
  // Asks with the default wording, as nothing has been filed yet; `codeClosed` brings its own text
  // for the time after.
  const leave = () => confirmLeave(navigation.goBack)
  // Runs however the popup is closed. The refresh comes first and doesn't depend on the answer, so
  // the list is up to date even if the user stays on the form. The parameters are optional, since
  // the page can be opened without them.
  const codeClosed = () => {
    // The payer may have paid while the code was in sight.
    screen.params?.refreshList?.()
    // Whoever read that it isn't saved would file it again.
    confirmLeave(navigation.goBack, '收款单已提交，确定离开吗？')
  }
  // Both buttons share this one `useOnce` wrapper instead of having one each. Completeness is
  // tested again on `screen.state`, because the buttons' `disabled` only reflects the last render.
  // An amount of '' or '0' stops here, as `Number` makes 0 of both, and so does a contract
  // relation that is switched on with no contract chosen.
  const send = useOnce(async (create: typeof createBusinessGainOnlie) => {
    if (isComplete(screen.state)) await dispatch(create(screen))
  })
  return (
    <Page
      title="业务收款单"
      scrolls
      scroller={scroller}
      back={leave}
      right={
        <>
          <NavListButton rightFunc={() => navigation.push('BusinessGainList')} />
          <ListMovedTip listKey={Constants.Key_Business_Gain_List_Change} />
        </>
      }
      bottom={
        <CollectButtons
          disabled={!isComplete(state)}
          byHand={() => void send(createBusinessGainManual)}
          online={() => void send(createBusinessGainOnlie)}
        />
      }
    >
      <View style={styles.block}>
        <CauseRow screen={screen} />
        <DatasetRow screen={screen} name="收款单位" />
        <AmountInputRow
          name="收款金额"
          isRequest
          placeHolder="请输入收款金额"
          onChangeText={(payAmount) => setState({ payAmount })}
        />
        <WriteOffSwitch value={state.isWriteOff} change={(isWriteOff) => setState({ isWriteOff })} />
      </View>
      <View style={styles.block}>
        <ContactNameRow
          name="付款方"
          isRequest
          maxNum={30}
          placeHolder="请输入付款方名称"
          value={state.receiverName}
          onChangeText={(receiverName) => setState({ receiverName })}
          openBook={() =>
            navigation.navigate('ContactsPage', {
              // A picked contact sets two fields: `gainBody` sends its id as `clientId` and the
              // name as `client`. Typing changes the name alone, so a payer who was never picked
              // goes out with a null `clientId`.
              selectContact: (contactItem) => setState({ contactItem, receiverName: contactItem.name }),
            })
          }
        />
        <TitledCheckBox
          check={state.saveToContact}
          checkBoxPress={(saveToContact) => setState({ saveToContact })}
          renderTitle={() => <Text style={styles.save}>保存到常用联系人</Text>}
          style={styles.box}
        />
        <TextAreaRow
          name="备注"
          maxNum={50}
          placeHolder={Constants.Remark_Placeholder}
          onChangeText={(remark) => setState({ remark })}
        />
      </View>
      <View style={styles.block}>
        <RelationRows screen={screen} type="GAIN" />
        <AttachmentUploader ref={screen.part('files')} onExpanded={bringEnd} />
      </View>

      <PaymentCodePopup ref={screen.part('paymentCode')} closed={codeClosed} />
    </Page>
  )
}

const styles = StyleSheet.create({
  block: { marginBottom: 8 },
  box: { minHeight: 44, backgroundColor: 'white' },
  save: { marginLeft: 8, fontSize: 14, lineHeight: 20, color: Color.grayText },
})
