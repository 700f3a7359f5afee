/*
 * Gathers the company's types of documents and the app's own tiles into sections by their key. The
 * lists arrive as navigation parameters and the types are loaded again on start. A tap opens the
 * app first and then, if it is new among the user's own, stores the new arrangement, which
 * keepApps also announces to the home grid. The button "管理" hands the current lists to the editor.
 */
import { View } from 'react-native'
import { NavBarButton } from '@/component/page/NavBarButton'
import { Page } from '@/component/page/Page'
import { getEmpApplyNum } from '@/page/employee/EmployeeActions'
import { ClaimEntrySheet } from '@/page/invoice/wizard/ClaimEntrySheet'
import type { ClaimEntrySheetHandle } from '@/page/invoice/wizard/ClaimEntrySheet'
import { useScreen } from '@/screen/useScreen'
import { useUserAuthes } from '@/screen/useUser'
import { Constants } from '@/service/Constants/Constants'
import type { WorkAppTile } from '@/service/workApps'
import { getTradeList } from '../HomeActions'
import { AppGrid } from './AppGrid'
import { AppSection } from './AppSection'
import { keepApps, withTapped } from './arrangement'
import type { AppLists } from './arrangement'
import { newDocument, offeredApps, openApp, sections } from './catalogue'

const none: AppLists = { dragData: [], workData: [], billData: [], defaultData: [] }

/** Every app that the user may open. One that is opened for the first time joins the user's own. */
export function WorkAllApp() {
  const userAuthes = useUserAuthes()
  const [{ workData }, screen] = useScreen<AppLists, Partial<AppLists>, { invoices: ClaimEntrySheetHandle }>(
    (params) => ({ ...none, ...params }),
    ({ dispatch, setState }) => {
      void dispatch(getEmpApplyNum())
      // Not every page that leads here has them.
      void dispatch(getTradeList({ setState: ({ billIcons }) => setState({ workData: billIcons }) }))
    },
  )
  const { navigate: go } = screen.navigation

  const press = (app: WorkAppTile) => {
    // offeredApps marks its tiles as default. Other tiles begin a document at once, without the
    // look-up by name in openApp.
    if (app.default) openApp(app, { go, refreshFollowData() {}, enterInvoices: (form) => screen.invoices.show(form) })
    else newDocument(app, { go })
    const { dragData, billData, defaultData } = screen.state
    const apps = withTapped(dragData, app)
    // The app is one of the user's own already, so order and storage stay as they are.
    if (!apps) return
    screen.setState({ dragData: apps })
    // With touch set, shownApps takes dragData alone, so billData and defaultData can go along
    // unchanged. Own apps "1 2" and a tap on "合同管理" give "合同管理 1 2".
    keepApps({ dragData: apps, billData, defaultData, touch: true })
  }
  const apps = [...workData, ...offeredApps(userAuthes)]
  return (
    <Page
      title="全部应用"
      white
      scrolls
      right={
        <NavBarButton white rightFunc={() => go('WorkDragPage', screen.state)}>
          管理
        </NavBarButton>
      }
    >
      {sections(userAuthes).map(([title, key]) => (
        <AppSection key={key} title={title}>
          <AppGrid label={title} apps={apps.filter((app) => app.key === key)} press={press} />
        </AppSection>
      ))}
      <View style={{ height: Constants.tabMarginHeight }} />
      <ClaimEntrySheet ref={screen.part('invoices')} />
    </Page>
  )
}
