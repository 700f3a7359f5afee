/*
 * Shows the parties, goods lines and sums just as the route brought them, without state of its
 * own. Opening a line passes no `getProduct`, so nothing returns from that page. Leaving hands the
 * same `moreInfo` back to the caller.
 */
import { Page } from '@/component/page/Page'
import { FormRow } from '@/component/row/FormRow'
import { WrapFormRow } from '@/component/row/WrapFormRow'
import { useScreen } from '@/screen/useScreen'
import type { InvoiceRoutes } from '../routes'
import { GoodsHead, GoodsLine, SumRows } from './goodsRows'
import { moreInfoOf } from './moreInfo'

/** The parties and the goods lines of an invoice that may not be changed. */
export function MoreInfoWithReceipt() {
  const [, screen] = useScreen<object, InvoiceRoutes['MoreInfoWithReceipt']>({})
  // Without `moreInfo` the page shows blank parties, no lines and sums of 0, and `getMoreInfo`
  // receives that blank set too.
  const { moreInfo = moreInfoOf(), getMoreInfo } = screen.params
  const { buyer, buyerTin, seller, sellerTin, items } = moreInfo
  const leave = () => {
    screen.navigation.goBack()
    getMoreInfo?.(moreInfo)
  }
  return (
    <Page title="更多信息" scrolls back={leave}>
      <WrapFormRow name="购买方名称" value={buyer} />
      <FormRow name="纳税人识别号" value={buyerTin} />
      <WrapFormRow name="销售方名称" value={seller} marginTop={5} />
      <FormRow name="纳税人识别号" value={sellerTin} />
      <GoodsHead />
      {items.map((line, index) => (
        <GoodsLine
          key={index}
          line={line}
          open={() => screen.navigation.push('ProductInfoWithReceipt', { item: line })}
        />
      ))}
      <SumRows {...moreInfo} />
    </Page>
  )
}
