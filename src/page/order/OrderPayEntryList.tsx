import { useRef } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { Text } from '@/component/base/Text'
import { WideButton } from '@/component/base/WideButton'
import { EmptyView } from '@/component/page/EmptyView'
import { Page } from '@/component/page/Page'
import { AlertView } from '@/component/popup/AlertView'
import { CheckListPopup } from '@/component/popup/CheckListPopup'
import type { CheckListPopupHandle } from '@/component/popup/CheckListPopup'
import type { PopupHandle } from '@/component/popup/Popup'
import type { TextPopupHandle } from '@/component/popup/useTextPopup'
import { FormFieldRow } from '@/component/row/FormFieldRow'
import { getPayAccountList, setPayPassword } from '@/page/payment/account/PayPasswordActions'
import { useScreen } from '@/screen/useScreen'
import { useLacksPayPassword } from '@/screen/useUser'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import type { CashAccount } from '@/service/endpoints/userApi'
import { getOrderFVRPay, getOrderPayment } from './OrderCenterActions'
import { PayPasswordPopup } from './PayPasswordPopup'
import { chooseAccount, payGroups, payMappers } from './payRows'
import type { PayGroups } from './payRows'
import type { OrderRoutes } from './routes'
import { SetPayPasswordPopup } from './SetPayPasswordPopup'

type Params = OrderRoutes['OrderPayEntryList']
interface PayState {
  groups: PayGroups
  companyData: CashAccount[]
}

/** Settles the order of a document: each entry from one of the company's accounts. */
export function OrderPayEntryList() {
  const [{ groups, companyData }, screen] = useScreen<PayState, Params, { passwordPopView: PopupHandle }>(
    ({ orderData }) => ({ groups: payGroups(orderData), companyData: [] }),
    (opened) => void opened.dispatch(getPayAccountList('', opened)),
  )
  const { orderData, isFVRPay, title = '订单支付' } = screen.params
  const lacksPassword = useLacksPayPassword()
  const accounts = useRef<CheckListPopupHandle<CashAccount>>(null)
  const tapped = useRef<PayGroups[number][number]>(null)
  const question = useRef<TextPopupHandle>(null)
  const newPassword = useRef<PopupHandle>(null)

  const choose = (row: PayGroups[number][number]) => {
    tapped.current = row
    accounts.current?.show(
      companyData.map(({ id, name }) => ({ id, name })),
      '',
    )
  }
  const take = (account: CashAccount) => {
    if (tapped.current) screen.setState({ groups: chooseAccount(groups, tapped.current, account) })
  }
  const confirm = () => {
    if (isFVRPay !== true) question.current?.show()
    else if (lacksPassword) newPassword.current?.show()
    else screen.passwordPopView.show()
  }
  const order = () => ({ id: orderData.id, mappers: payMappers(groups) })
  return (
    <Page white title={title} bottom={<WideButton title="确定" onPress={confirm} />}>
      <Text style={styles.heading}>{orderData.dealType === Constants.PAY ? '付款类条目' : '收款类条目'}</Text>
      {groups.length ? (
        <ScrollView>
          {groups.flat().map((row) => (
            <FormFieldRow
              key={row.itemId ?? row.itemTitle}
              name={row.itemTitle}
              value={row.account}
              placeHolder="请选择账户"
              isArrow
              onClick={() => choose(row)}
            />
          ))}
        </ScrollView>
      ) : (
        <EmptyView text="暂无订单条目信息" style={styles.none} />
      )}
      <CheckListPopup ref={accounts} selectProgress={take} />
      <AlertView
        ref={question}
        message="确认支付"
        save={() => {
          question.current?.hide()
          void screen.dispatch(getOrderPayment(order(), screen))
        }}
      />
      <SetPayPasswordPopup
        ref={newPassword}
        setPassword={(password) => void screen.dispatch(setPayPassword(password, screen))}
      />
      <PayPasswordPopup
        ref={screen.part('passwordPopView')}
        toFVRPay={(tradePassword) => void screen.dispatch(getOrderFVRPay({ ...order(), tradePassword }, screen))}
      />
    </Page>
  )
}

const styles = StyleSheet.create({
  heading: { paddingVertical: 10, paddingHorizontal: 15, fontSize: 14, lineHeight: 20, color: Color.grayText },
  none: { flex: 1 },
})
