/*
 * Lets the user choose what a payment covers and copies the choice into the payment form. The menu
 * either clears the detail type at once or opens a list page, whose `selectDetail` callback brings
 * the picked records back. Each path ends in `pay`, which writes the details and the payee in one
 * patch.
 */
import { useRef } from 'react'
import { DetailTypeMenu } from '@/component/popup/DetailTypeMenu'
import type { DetailType } from '@/component/popup/DetailTypeMenu'
import { FormRow } from '@/component/row/FormRow'
import type { PopupHandle } from '@/component/popup/Popup'
import type { Screen } from '@/screen/useScreen'
import { ComputeUtils } from '@/service/ComputeUtils'
import { Constants } from '@/service/Constants/Constants'
import { payeeOf, payFees, payOrders } from './payDetails'
import type { PaidOrder } from './payDetails'
import type { PayForm } from './payForm'

const { Pay_Detail_Type_None, Pay_Detail_Type_Feed, Progress_Business_Pay } = Constants

interface PaidDetailsRowProps {
  screen: Pick<Screen<PayForm>, 'state' | 'setState' | 'navigation'>
}

/** "明细": the records of the notebook or the shop orders that a payment pays. */
export function PaidDetailsRow({ screen }: PaidDetailsRowProps) {
  const menu = useRef<PopupHandle>(null)
  const { detailType, detailCount, detailTotal } = screen.state
  const hasDetails = detailType !== Pay_Detail_Type_None

  /** Whom the orders name is paid with them, and nobody else's money goes there. */
  const pay = (details: Partial<PayForm>, orders: readonly PaidOrder[] = []) =>
    screen.setState({ ...details, ...payeeOf(orders, screen.state) })

  // The ids already in the form go along to the list. Fees are passed to `pay` without orders, so
  // `payeeOf` gets an empty list.
  const chooseFees = () =>
    screen.navigation.navigate('FeedList', {
      ...{ inform: true, detailIdList: screen.state.feedDetailIdList },
      selectDetail: (fees) => pay(payFees(fees)),
    })
  // The picked orders are used twice: `payOrders` turns them into the detail fields, and `payeeOf`
  // takes the payee from them.
  const chooseOrder = () =>
    screen.navigation.navigate('ShopOrderList', {
      ...{ inform: true, detailIdList: screen.state.orderDetailIdList },
      selectDetail: (orders) => pay(payOrders(orders), orders),
    })
  // Whatever is neither the notebook type nor "none" opens the shop orders, so a further detail
  // type would land there too. Choosing "none" sets just the type here; the row then reads 无明细
  // regardless of count and total.
  const choose = ({ value }: DetailType) => {
    if (value === Pay_Detail_Type_Feed) chooseFees()
    else if (value === Pay_Detail_Type_None) pay({ detailType: value })
    else chooseOrder()
  }
  return (
    <>
      <FormRow
        name="明细"
        isRequest
        isArrow
        value={hasDetails ? `${detailCount}项支出合计：${ComputeUtils.toDecimal2(detailTotal)}` : '无明细'}
        edit={() => menu.current?.show()}
      />
      <DetailTypeMenu ref={menu} type={Progress_Business_Pay} selectDetailFlag={choose} />
    </>
  )
}
