import { useImperativeHandle, useRef } from 'react'
import type { Ref } from 'react'
import { StyleSheet } from 'react-native'
import { TryAgain } from '@/component/page/TryAgain'
import { getEmpApplyNum } from '@/page/employee/EmployeeActions'
import { ClaimEntrySheet } from '@/page/invoice/wizard/ClaimEntrySheet'
import type { ClaimEntrySheetHandle } from '@/page/invoice/wizard/ClaimEntrySheet'
import { getFollowData } from '@/page/mine/PersonalActions'
import { useScreen } from '@/screen/useScreen'
import { useUser } from '@/screen/useUser'
import type { Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import { log } from '@/service/log'
import { keepRecord, keptRecord } from '@/service/storage'
import type { WorkAppTile } from '@/service/workApps'
import type { TradeTypesTaker } from '../HomeActions'
import { HomeBlock } from '../HomeBlock'
import { AppGrid } from './AppGrid'
import { mergeTypes, restoreApps, shownApps } from './arrangement'
import { openApp } from './catalogue'

const empty = { ...shownApps({}), appList: [] as WorkAppTile[], workData: [] as WorkAppTile[] }

interface WorkAppGridProps {
  ref?: Ref<TradeTypesTaker>
  /** The types of documents are on their way: the grid keeps its place. */
  waiting?: boolean
  /** Asks for the types once more. Given when they did not come: an empty grid would leave no way to any app. */
  tryAgain?: () => void
}

/** The user's own apps on the home pages. It takes each list of document types that the page has loaded. */
export function WorkAppGrid({ ref, waiting, tryAgain }: WorkAppGridProps) {
  const user = useUser()
  const invoices = useRef<ClaimEntrySheetHandle>(null)
  const lastStep = useRef(Promise.resolve())
  /** What was kept is shown before new types change it, however long the device takes to read. */
  const inTurn = (step: () => Promise<void>) => {
    lastStep.current = lastStep.current.then(step).catch((failure: unknown) => log('读取应用列表失败：', failure))
  }

  const [{ appList }, screen] = useScreen(empty, (grid) => {
    void grid.dispatch(getEmpApplyNum())
    grid.listen('Notify_Refresh_WorkPage_Drag', (chosen) => grid.setState(shownApps(chosen)))
    inTurn(async () => grid.setState(restoreApps(await keptRecord(Constants.Work_CompleteApp_Key), user)))
  })
  const take = async (types: WorkAppTile[]) => {
    const lastIds = await keptRecord<Id[]>(Constants.Work_AppOnline_Key)
    const { appList, isOurs } = screen.state
    const merged = mergeTypes(appList, types, (isOurs && lastIds) || [])
    screen.setState({ workData: types, billData: types, appList: merged, isOurs: true })
    keepRecord(
      Constants.Work_AppOnline_Key,
      types.map(({ id }) => id),
    )
  }
  useImperativeHandle(ref, () => ({ initData: (types) => inTurn(() => take(types)) }))

  const { navigation, dispatch } = screen
  const openAllApps = () => {
    const { appList, workData, billData, defaultData } = screen.state
    navigation.navigate('WorkAllApp', { dragData: appList.slice(0, -1), workData, billData, defaultData })
  }
  const press = (app: WorkAppTile) =>
    openApp(app, {
      go: navigation.navigate,
      refreshFollowData: () => dispatch(getFollowData()),
      enterInvoices: (form) => invoices.current?.show(form),
      openAllApps,
    })
  return (
    <>
      {!appList.length && (waiting || tryAgain) && (
        <HomeBlock style={styles.place}>{tryAgain && <TryAgain reload={tryAgain} style={styles.again} />}</HomeBlock>
      )}
      {appList.length > 0 && (
        <HomeBlock style={styles.block}>
          <AppGrid label="我的应用" apps={appList} press={press} size={28} />
        </HomeBlock>
      )}
      <ClaimEntrySheet ref={invoices} />
    </>
  )
}

const styles = StyleSheet.create({
  block: { paddingVertical: 4 },
  // Three rows: as many as there can be.
  place: { height: 3 * 86 + 8 },
  again: { flex: 1 },
})
