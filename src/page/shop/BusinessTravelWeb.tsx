/*
 * Asks the service for an address and shows the page behind it in a WebFrame.
 */
import { Page } from '@/component/page/Page'
import { useLoaded } from '@/component/page/useLoaded'
import { WebFrame } from '@/component/page/WebFrame'
import { useScreen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { ShopRoutes } from './routes'

/** A page of the travel platform. The service knows its address. */
export function BusinessTravelWeb() {
  const [, { params }] = useScreen<object, ShopRoutes['BusinessTravelWeb']>({})
  const { urlApi, pageTitle = '' } = params
  // urlApi from the route tells the service which page is meant. The frame is mounted only once an
  // address has arrived; until then just the covers are drawn.
  const { data: uri, covers } = useLoaded(() => Api.getShopTravelWebData(undefined, urlApi))
  return (
    <Page title={pageTitle}>
      {uri && <WebFrame title={pageTitle} source={{ uri }} />}
      {covers}
    </Page>
  )
}
