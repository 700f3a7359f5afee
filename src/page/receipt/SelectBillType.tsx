/*
 * Shows the document types as a grid and opens the form for the one pressed. Invoices and diary
 * records from the route parameters travel on to NewBill, while an item of type BOTH opens
 * NewTransferBill with the item alone.
 */
import { View } from 'react-native'
import { Spinner } from '@/component/base/Spinner'
import { Page } from '@/component/page/Page'
import { AppGrid } from '@/page/home/apps/AppGrid'
import { AppSection } from '@/page/home/apps/AppSection'
import { getTradeList } from '@/page/home/HomeActions'
import { useScreen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import type { TradeTemplate } from '@/service/endpoints/tradeApi'
import type { ReceiptRoutes } from './routes'

type Params = NonNullable<ReceiptRoutes['SelectBillType']>

/** Picks the type of a document that starts with invoices, or with records of the notebook. */
export function SelectBillType() {
  // Nothing here sets billIcons: getTradeList is given the page and is relied on to fill it.
  // isLoading starts as true so that the spinner shows from the first render until that action
  // resolves.
  const [{ billIcons, isLoading }, screen] = useScreen<{ billIcons: TradeTemplate[]; isLoading: boolean }, Params>(
    { billIcons: [], isLoading: true },
    (page) => void page.dispatch(getTradeList(page)).then(() => page.setState({ isLoading: false })),
  )
  // Callers may bring only one of the two lists; the other then reaches NewBill as an empty array.
  const { invoices = [], empFeeDiary = [] } = screen.params
  const { push } = screen.navigation
  return (
    <Page white scrolls title="全部应用">
      <AppSection title="单据">
        {isLoading && <Spinner style={{ marginVertical: 20 }} />}
        <AppGrid
          label="单据"
          apps={billIcons}
          press={(item) =>
            item.type === Constants.BOTH
              ? push('NewTransferBill', { item })
              : push('NewBill', { item, invoices, empFeeDiary })
          }
        />
      </AppSection>
      <View style={{ height: Constants.tabMarginHeight }} />
    </Page>
  )
}
