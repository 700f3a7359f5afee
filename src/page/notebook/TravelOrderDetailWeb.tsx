/*
 * Frames the url from the route params on a page without the usual bar, so the screen pads its own
 * top and brings its own close button.
 */
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/common'
import { PressArea } from '@/component/base/PressArea'
import { Page } from '@/component/page/Page'
import { NothingToShow } from '@/component/page/PageTrouble'
import { WebFrame } from '@/component/page/WebFrame'
import { useScreen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import type { NotebookRoutes } from './routes'

/** The travel platform's own page of an order. */
export function TravelOrderDetailWeb() {
  const [, { params, navigation }] = useScreen<object, NotebookRoutes['TravelOrderDetailWeb']>({})
  // The route allows the params to be undefined altogether, hence `?.`. A missing and an empty url
  // both end here.
  if (!params?.url) return <NothingToShow />
  return (
    <Page bar={false} white>
      <View style={[styles.page, { paddingTop: Constants.navMargin }]}>
        <WebFrame title="差旅订单" source={params.url} />
      </View>
      <PressArea
        aria-label="关闭"
        style={[styles.close, { top: Constants.navMargin + 6 }]}
        onPress={() => navigation.goBack()}
      >
        <Picture name="clear_text" width={28} color="#8a8f9c" />
      </PressArea>
    </Page>
  )
}

/**
 * `close` is absolute and rendered after the frame, so it lies on top without taking room from it.
 * Its 44 by 44 area is easier to hit than the 28 wide icon alone.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  close: { position: 'absolute', left: 8, width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
})
