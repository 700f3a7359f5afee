import { useRef } from 'react'
import { DetailTypeMenu } from '@/component/popup/DetailTypeMenu'
import type { DetailType } from '@/component/popup/DetailTypeMenu'
import type { PopupHandle } from '@/component/popup/Popup'
import { FormRow } from '@/component/row/FormRow'
import type { Screen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import { toDecimal2 } from '@/service/money'
import { Tool } from '@/service/Tool'
import type { PayeePick } from '../form/payee'
import { detailFields, payeeOf, payFees, payOrders, payTrips } from './payDetails'
import type { DetailPick, Paid, PaidOrder } from './payDetails'

type DetailForm = DetailPick & PayeePick

interface PaidDetailsRowProps {
  screen: Pick<Screen<DetailForm>, 'state' | 'navigation'> & { setState(patch: Partial<DetailForm> | Paid): void }
  /** The form's kind of approval, which says what its amount can be made of. */
  type: string
  /** More than this the details can't cost. */
  most?: number
  /** Who decides for no details begins with none ticked the next time. */
  forgets?: boolean
  /** What is filed at the same time: its details are used. */
  others?: () => readonly DetailPick[]
}

/** "明细": the records of the notebook, the shop orders or the journeys that a document pays. */
export function PaidDetailsRow({ screen, type, most = Infinity, forgets, others }: PaidDetailsRowProps) {
  const menu = useRef<PopupHandle>(null)
  const { detailType, detailCount, detailTotal } = screen.state
  const hasDetails = detailType !== Constants.Pay_Detail_Type_None

  /** Whom the orders name is paid with them, and nobody else's money goes there. */
  const pay = (details: Paid, orders: readonly PaidOrder[] = []) => {
    if (Number(details.amount) > most) return Tool.showToast('总金额不可超过发票金额')
    screen.setState({ ...details, ...payeeOf(orders, screen.state) })
  }
  const { navigation } = screen
  const importing = (kind: string, detailIdList: DetailPick['feedDetailIdList']) => ({
    inform: true,
    detailIdList,
    heldIds: others?.().flatMap((other) => (other.detailType === kind ? (detailFields(other).detailIds ?? []) : [])),
  })
  const ways: Record<DetailType['value'], () => void> = {
    [Constants.Pay_Detail_Type_Feed]: () =>
      navigation.navigate('FeedList', {
        ...importing(Constants.Pay_Detail_Type_Feed, screen.state.feedDetailIdList),
        selectDetail: (fees) => pay(payFees(fees)),
      }),
    [Constants.Pay_Detail_Type_Mall]: () =>
      navigation.navigate('ShopOrderList', {
        ...importing(Constants.Pay_Detail_Type_Mall, screen.state.orderDetailIdList),
        selectDetail: (orders) => pay(payOrders(orders), orders),
      }),
    [Constants.Pay_Detail_Type_Trip]: () =>
      navigation.navigate('TravelOrderList', {
        ...importing(Constants.Pay_Detail_Type_Trip, screen.state.orderDetailIdList),
        selectDetail: (trips) => pay(payTrips(trips)),
      }),
    [Constants.Pay_Detail_Type_None]: () =>
      screen.setState({
        detailType: Constants.Pay_Detail_Type_None,
        ...payeeOf([], screen.state),
        ...(forgets && { feedDetailIdList: [], orderDetailIdList: [] }),
      }),
  }
  return (
    <>
      <FormRow
        name="明细"
        isRequest
        isArrow
        value={hasDetails ? `${detailCount}项支出合计：${toDecimal2(detailTotal)}` : '无明细'}
        edit={() => menu.current?.show()}
      />
      <DetailTypeMenu ref={menu} type={type} selectDetailFlag={({ value }) => ways[value]()} />
    </>
  )
}
