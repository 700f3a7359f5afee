/*
 * Shows one booked trip straight from the route params, without loading it. The bottom leads to
 * the travel platform in either case and adds the way to the claim once the order has been taken.
 * Both ways are thunks that get the screen.
 */
import { ButtonPair } from '@/component/base/ButtonPair'
import type { Button } from '@/component/base/ButtonPair'
import { WideButton } from '@/component/base/WideButton'
import { Page } from '@/component/page/Page'
import { NothingToShow } from '@/component/page/PageTrouble'
import { FormRow } from '@/component/row/FormRow'
import { WrapFormRow } from '@/component/row/WrapFormRow'
import { openClaimant } from '@/page/payment/openTaker'
import { useScreen } from '@/screen/useScreen'
import { useUser } from '@/screen/useUser'
import { moneyOrNothing } from '@/service/money'
import { Tool } from '@/service/Tool'
import { isUsed } from './importFacts'
import { getTravelOrderUrl } from './MineOrderActions'
import type { NotebookRoutes } from './routes'

/**
 * Shared by start and end, so both rows show their times in the same form.
 */
const minute = 'yyyy-MM-dd hh:mm'

/** A flight, a train or a hotel that was booked on the travel platform. */
export function TravelOrderDetail() {
  const [, screen] = useScreen<object, NotebookRoutes['TravelOrderDetail']>({})
  // The booker shown is the signed-in user, not a field of the order. The default steps in for
  // undefined alone; a null or empty name would pass through as it is.
  const { name = '匿名' } = useUser()
  const { orderDetail: order } = screen.params
  // Has to stand after the hooks above, so that each render calls the same ones whether or not an
  // order came along.
  if (!order) return <NothingToShow />
  // One pair of title and handler serves both bottoms: ButtonPair takes it whole, WideButton takes
  // its two parts.
  const onPlatform: Button = ['前往携程查看订单', () => screen.dispatch(getTravelOrderUrl(order.type, screen))]
  const openClaim = () => screen.dispatch(openClaimant(order.expenseId!, screen))
  return (
    <Page
      title={order.title}
      white
      scrolls
      bottom={
        isUsed(order) ? (
          <ButtonPair other={['查看对应单据', openClaim]} main={onPlatform} />
        ) : (
          <WideButton title={onPlatform[0]} onPress={onPlatform[1]} />
        )
      }
    >
      <WrapFormRow name="航班号/车次/酒店名称" value={order.title} />
      <FormRow name="订票人" value={name} />
      <FormRow name="订单金额" value={moneyOrNothing(order.amount)} />
      <FormRow name="出行时间/入住时间" value={Tool.getDate(order.startTime, minute)} />
      <FormRow name="到达时间/离店时间" value={Tool.getDate(order.endTime, minute)} />
      <WrapFormRow name="备注" value={order.remark} />
    </Page>
  )
}
