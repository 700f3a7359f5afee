import { useRef } from 'react'
import { DetailTypeMenu } from '@/component/popup/DetailTypeMenu'
import type { DetailType } from '@/component/popup/DetailTypeMenu'
import { FormRow } from '@/component/row/FormRow'
import type { PopupHandle } from '@/component/popup/Popup'
import type { Screen } from '@/screen/useScreen'
import { ComputeUtils } from '@/service/ComputeUtils'
import { Constants } from '@/service/Constants/Constants'
import { payeeOf, payFees, payOrders } from './payDetails'
import type { PayForm } from './payForm'

const { Pay_Detail_Type_None, Pay_Detail_Type_Feed, Progress_Business_Pay } = Constants

interface PaidDetailsRowProps {
  screen: Pick<Screen<PayForm>, 'state' | 'setState' | 'navigation'>
  /** The shop of a chosen order becomes the payee. */
  paysShop: boolean
}

/** "明细": the records of the notebook or the shop orders that a payment pays. */
export function PaidDetailsRow({ screen, paysShop }: PaidDetailsRowProps) {
  const menu = useRef<PopupHandle>(null)
  const { detailType, detailCount, detailTotal, detailDefaultPerson } = screen.state
  const hasDetails = detailType !== Pay_Detail_Type_None

  const chooseFees = () =>
    screen.navigation.navigate('FeedList', {
      ...{ inform: true, detailIdList: screen.state.feedDetailIdList },
      selectDetail: (fees) => screen.setState(payFees(fees)),
    })
  const chooseOrder = () =>
    screen.navigation.navigate('ShopOrderList', {
      ...{ inform: true, detailIdList: screen.state.orderDetailIdList },
      selectDetail: (orders) => screen.setState({ ...payOrders(orders), ...(paysShop && payeeOf(orders)) }),
    })
  const choose = ({ value }: DetailType) => {
    if (value === Pay_Detail_Type_Feed) chooseFees()
    else if (value === Pay_Detail_Type_None) screen.setState({ detailType: value, detailDefaultPerson: false })
    else chooseOrder()
  }
  return (
    <>
      <FormRow
        name="明细"
        isRequest
        isArrow
        value={hasDetails ? `${detailCount}项支出合计：${ComputeUtils.toDecimal2(detailTotal)}` : '无明细'}
        edit={() => (detailDefaultPerson ? chooseOrder() : menu.current?.show())}
      />
      <DetailTypeMenu ref={menu} type={Progress_Business_Pay} selectDetailFlag={choose} />
    </>
  )
}
