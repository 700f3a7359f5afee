/*
 * Puts the app tiles above a switch between followed projects and contracts. Opening the page
 * requests the follow data, which the rows read from the store, not from this component. Pulling
 * down, the contract event and the app opener ask for the same data again. The sheet for invoices
 * lies outside the scroll view and is reached through the screen's parts.
 */
import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { useSelector } from 'react-redux'
import { Page } from '@/component/page/Page'
import { PullToRefresh } from '@/component/page/PullToRefresh'
import { getEmpApplyNum } from '@/page/employee/EmployeeActions'
import { ClaimEntrySheet } from '@/page/invoice/wizard/ClaimEntrySheet'
import type { ClaimEntrySheetHandle } from '@/page/invoice/wizard/ClaimEntrySheet'
import { getFollowData } from '@/page/mine/PersonalActions'
import { useScreen } from '@/screen/useScreen'
import { deviceEvents } from '@/service/events'
import type { RootState } from '@/store/createAppStore'
import { AppGrid } from '../apps/AppGrid'
import { AppSection } from '../apps/AppSection'
import { allApps, openApp, requestApps } from '../apps/catalogue'
import type { Opener } from '../apps/catalogue'
import { usePageStay } from '../usePageStay'
import { FollowedContracts, FollowedProjects } from './FollowedRows'
import { FollowTypeSwitch } from './FollowTypeSwitch'

/**
 * `showsProjects` has to match the first choice of `FollowTypeSwitch`, which does not report it.
 * `showContractDetailEdit` is not read here, but `FollowedRowsProps` demands it of the screen.
 */
const start = { showsProjects: true, showContractDetailEdit: true }
const ownApps = '我的应用'
/**
 * Only the grid gets the tile `allApps` at its end; the page `WorkAllApp` receives `requestApps`
 * without it.
 */
const tiles = [...requestApps, allApps]

/** Starts the common requests, and shows how the projects and contracts stand that the user follows. */
export function WorkPage() {
  // Comes from the store, so the pull indicator follows that shared flag and not the gesture
  // alone.
  const refreshing = useSelector(({ followReducer }: RootState) => followReducer.refreshing)
  const [{ showsProjects }, screen] = useScreen<typeof start, object, { invoices: ClaimEntrySheetHandle }>(
    start,
    (page) => {
      void page.dispatch(getEmpApplyNum())
      void page.dispatch(getFollowData())
      // Keeps the followed contracts in step with changes announced by other pages.
      page.listen('Notify_Refresh_Contract_List', () => void page.dispatch(getFollowData()))
    },
  )
  usePageStay('Work')
  // The empty dependency list keeps the callback the same; a new one at each render would make the
  // focus effect run again each time.
  useFocusEffect(useCallback(() => deviceEvents.emit('Notify_Hide_Approval_Selecter'), []))

  const { dispatch, navigation } = screen
  const refreshFollowData = () => void dispatch(getFollowData())
  // Gives `openApp` what it may need from this page, so the catalogue of apps needs no screen of
  // its own.
  const opener: Opener = {
    go: navigation.navigate,
    refreshFollowData,
    // Looks up the sheet when called, not while rendering, because its ref is attached only after
    // mounting.
    enterInvoices: (form) => screen.invoices.show(form),
    openAllApps: () => navigation.navigate('WorkAllApp', { dragData: requestApps }),
  }
  return (
    <Page title="工作" back={false}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
        refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={refreshFollowData} />}
      >
        <AppSection title={ownApps}>
          <AppGrid label={ownApps} apps={tiles} press={(app) => openApp(app, opener)} />
        </AppSection>
        <FollowTypeSwitch style={styles.switch} selected={(projects) => screen.setState({ showsProjects: projects })} />
        {showsProjects ? <FollowedProjects screen={screen} /> : <FollowedContracts screen={screen} />}
      </ScrollView>
      <ClaimEntrySheet ref={screen.part('invoices')} />
    </Page>
  )
}

const styles = StyleSheet.create({
  content: { paddingBottom: 16 },
  switch: { marginTop: 15, marginBottom: 10 },
})
