import { useEffect, useState } from 'react'
import { Page } from '@/component/page/Page'
import { WebFrame } from '@/component/page/WebFrame'
import { useScreen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { ShopRoutes } from './routes'

/** A page of the travel platform. The service knows its address. */
export function BusinessTravelWeb() {
  const [, { params }] = useScreen<object, ShopRoutes['BusinessTravelWeb']>({})
  const { urlApi, pageTitle = '' } = params
  const [uri, setUri] = useState<string | null>()
  useEffect(() => {
    Api.getShopTravelWebData(undefined, urlApi).then(
      ({ data }) => setUri(data),
      () => {},
    )
  }, [urlApi])
  return <Page title={pageTitle}>{!!uri && <WebFrame title={pageTitle} source={{ uri }} />}</Page>
}
