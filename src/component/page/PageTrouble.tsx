import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Spinner } from '@/component/base/Spinner'
import { openPages } from '@/screen/navigation'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import { ExceptionView } from './ExceptionView'
import { Page } from './Page'

interface PageTroubleProps {
  text?: string
  /** Left out where trying again would not help. */
  reload?: () => void
}

/** Stands in for a page whose code did not come or that broke while it was drawn. */
export function PageTrouble({ text = Constants.No_net, reload }: PageTroubleProps) {
  return (
    <Page title="提示" back={openPages().length > 1 ? undefined : false}>
      <ExceptionView
        showException
        exceptionInfo={text}
        exceptionIcon={reload ? 'no_net' : 'no_data'}
        showReloadButton={!!reload}
        exceptionFunc={reload}
      />
    </Page>
  )
}

/** Stands in for a page that was opened without what it is to show. */
export const NothingToShow = () => <PageTrouble text="没有找到要显示的内容" />

/** What shows while a page's code is on its way: nothing at first, so that a quick answer does not flash. */
export function PageWait() {
  const [slow, setSlow] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setSlow(true), 500)
    return () => clearTimeout(timer)
  }, [])
  return <View style={styles.page}>{slow && <Spinner />}</View>
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', backgroundColor: Color.pageBgColor },
})
