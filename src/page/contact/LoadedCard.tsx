import type { ReactNode } from 'react'
import { ExceptionView } from '@/component/page/ExceptionView'
import { Page } from '@/component/page/Page'
import { ask } from '@/screen/ask'
import { overtake } from '@/screen/loadPage'
import type { ListNotice } from '@/screen/loadPage'
import { useScreen } from '@/screen/useScreen'
import type { ApiReply } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'

interface LoadedCardProps<Data> {
  /** The title of the page as long as it has no card to show. */
  title: string
  none: string
  load: () => Promise<ApiReply<Data | null>>
  children: (data: Data) => ReactNode
}

interface State<Data> {
  data: Data | null
  /** Why there is no card. */
  notice?: ListNotice
}

/** Loads a card, and once more whenever it may have changed. The old one stays in sight until then. */
export function LoadedCard<Data>({ title, none, load, children }: LoadedCardProps<Data>) {
  const [{ data, notice }, screen] = useScreen<State<Data>, unknown>({ data: null }, (screen) => {
    reload()
    screen.listen('Notify_Refresh_ContactsDetail', reload)
  })
  const reload = () => {
    // A late answer must not bring back what has been corrected since: the form would save it again.
    const isNewest = overtake(screen)
    const show = (shown: State<Data>) => {
      if (isNewest()) screen.setState(shown)
    }
    void ask(load, {
      failed: Constants.No_net,
      toast: (text) => show({ data: null, notice: { text, icon: 'no_net', reload: true } }),
      done: (data) => show({ data, notice: data ? undefined : { text: none, icon: 'no_data' } }),
    })
  }
  if (data) return children(data)
  return (
    <Page title={title}>
      <ExceptionView
        showException={!!notice}
        exceptionInfo={notice?.text}
        exceptionIcon={notice?.icon}
        showReloadButton={notice?.reload}
        exceptionFunc={reload}
      />
    </Page>
  )
}
