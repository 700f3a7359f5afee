import { useImperativeHandle, useRef } from 'react'
import type { Ref } from 'react'
import { StyleSheet } from 'react-native'
import { getEmpApplyNum } from '@/page/employee/EmployeeActions'
import { ClaimEntry } from '@/page/invoice/ClaimEntry'
import type { ClaimEntryHandle } from '@/page/invoice/ClaimEntry'
import { getFollowData } from '@/page/mine/PersonalActions'
import { useScreen } from '@/screen/useScreen'
import { useUser } from '@/screen/useUser'
import { Constants } from '@/service/Constants/Constants'
import { log } from '@/service/log'
import { keepRecord, keptRecord } from '@/service/storage'
import type { WorkAppArrangement, WorkAppTile } from '@/service/workApps'
import type { TradeTypesTaker } from '../HomeActions'
import { HomeBlock } from '../HomeBlock'
import { AppGrid } from './AppGrid'
import { mergeTypes, shownApps } from './arrangement'
import type { AppLists } from './arrangement'
import { openApp } from './catalogue'

interface GridState extends Omit<AppLists, 'dragData'> {
  /** The apps shown; once there are any, the way to all apps is the last. */
  appList: WorkAppTile[]
}

const empty: GridState = { appList: [], workData: [], billData: [], defaultData: [] }

/** The user's own apps on the home pages. It takes each list of document types that the page has loaded. */
export function WorkAppGrid({ ref }: { ref?: Ref<TradeTypesTaker> }) {
  const { userId } = useUser()
  const invoices = useRef<ClaimEntryHandle>(null)
  const lastStep = useRef(Promise.resolve())
  /** What was kept is shown before new types change it, however long the device takes to read. */
  const inTurn = (step: () => Promise<void>) => {
    lastStep.current = lastStep.current.then(step).catch((failure: unknown) => log('读取应用列表失败：', failure))
  }

  const [{ appList }, screen] = useScreen(empty, (grid) => {
    const show = (kept: WorkAppArrangement) => {
      const { billData, defaultData } = kept
      grid.setState({ appList: shownApps(kept), billData, defaultData })
    }
    void grid.dispatch(getEmpApplyNum())
    grid.listen('Notify_Refresh_WorkPage_Drag', show)
    inTurn(async () => {
      const kept = await keptRecord<WorkAppArrangement>(Constants.Work_CompleteApp_Key)
      if (kept && kept.userId === userId) show(kept)
    })
  })
  useImperativeHandle(
    ref,
    () => ({
      initData: (types) =>
        inTurn(async () => {
          const lastIds = (await keptRecord<number[]>(Constants.Work_AppOnline_Key)) ?? []
          keepRecord(
            Constants.Work_AppOnline_Key,
            types.map(({ id }) => id),
          )
          screen.setState({
            workData: types,
            billData: types,
            appList: mergeTypes(screen.state.appList, types, lastIds),
          })
        }),
    }),
    [screen],
  )

  const { navigation, dispatch } = screen
  const openAllApps = () => {
    const { appList, ...lists } = screen.state
    navigation.navigate('WorkAllApp', { ...lists, dragData: appList.slice(0, -1) })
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
      {appList.length > 0 && (
        <HomeBlock style={styles.block}>
          <AppGrid apps={appList} press={press} size={28} />
        </HomeBlock>
      )}
      <ClaimEntry ref={invoices} />
    </>
  )
}

const styles = StyleSheet.create({
  block: { paddingVertical: 4 },
})
