/*
 * Shows either all colleagues or all counterparties in one indexed list, with showPerson in the
 * screen state as the switch. Turning to the other side stores the flag and reloads. The loading
 * also asks for the newest messages, from which a service row with an unread count is put at the
 * head of the list. Two popover menus, each opened at its own button in the bar, switch the side
 * and add people. The search row and the contact rows lead on to their own pages.
 */
import { useRef } from 'react'
import type { View } from 'react-native'
import { StyleSheet } from 'react-native'
import { useSelector } from 'react-redux'
import { Picture as SharedPicture } from '@/assets/common'
import { Picture } from '@/assets/contact'
import { PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { PersonRow } from '@/component/list/PersonRow'
import { RefreshIndexedList } from '@/component/list/RefreshIndexedList'
import { NavBarButton } from '@/component/page/NavBarButton'
import { Page } from '@/component/page/Page'
import { ListMovedTip } from '@/component/popup/ListMovedTip'
import { PopoverMenu } from '@/component/popup/PopoverMenu'
import type { PopoverMenuHandle } from '@/component/popup/PopoverMenu'
import { getMessageNewest } from '@/page/home/MessageActions'
import { useOwnList } from '@/screen/lists'
import { useLatest } from '@/screen/useLatest'
import { useScreen } from '@/screen/useScreen'
import { useUserAuthes } from '@/screen/useUser'
import { AuthTool } from '@/service/AuthTool'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import type { ContactSection, FoundContact } from '@/service/endpoints/contactsApi'
import type { MessageGroup } from '@/service/endpoints/messageApi'
import type { RootState } from '@/store/createAppStore'
import { newList } from '@/store/pagedSlice'
import type { MessageCounts } from '@/store/rowTypes'
import { loadSide } from './ContactsActions'
import { ServiceRow, serviceRowHeight } from './ServiceRow'

/**
 * The parts that screen gains through screen.part; the names given there must match these keys,
 * since the buttons call screen.sides and screen.adding.
 */
interface Menus {
  sides: PopoverMenuHandle
  adding: PopoverMenuHandle
}

/**
 * seen holds a whole counts object, not a number, because it is later compared by identity with
 * the one in the store.
 */
const start = {
  ...newList,
  dataListData: [] as ContactSection<FoundContact>[],
  /** Colleagues, else counterparties. */
  showPerson: true,
  messageData: null as MessageGroup | null,
  /** The counts that the user has gone to read. */
  seen: null as MessageCounts | null,
}

/** The tab with all colleagues, or all counterparties, by their index letters. */
export function ContactsTab() {
  // A notify.update fetches the newest messages only; the contacts are not loaded again for it.
  const [{ messageData, seen }, screen] = useScreen<typeof start, object, Menus>(start, (screen) =>
    screen.listen('notify.update', () => screen.dispatch(getMessageNewest(screen))),
  )
  const { navigation } = screen
  const { list, reload } = useOwnList(screen, 'dataListData', {
    // The messages are asked for alongside and not awaited, so the returned promise, and with it
    // the list's loading, depends on the contacts alone.
    load: () => (dispatch) => {
      void dispatch(getMessageNewest(screen))
      return dispatch(loadSide(screen))
    },
    reloadOn: ['Notify_Refresh_ContactsList'],
  })
  const counts = useSelector(({ messageReducer }: RootState) => messageReducer.messageCounts)
  // readReminders hands its callback to another page, where it may run after several renders.
  // Through this ref it finds the counts of that moment and not those of the render that created
  // it.
  const latestCounts = useLatest(counts)
  // Without the write right for employees the adding menu keeps just its entry for counterparties.
  const mayAddEmployees = AuthTool.getWriteAuth(useUserAuthes(), 'employee')
  // The menus are given these views when they are shown, so that each can be placed at the button
  // that opened it.
  const sidesButton = useRef<View>(null)
  const addButton = useRef<View>(null)

  // Gives back a handler for one side, so that both menu entries share the same steps.
  const turnTo = (showPerson: boolean) => () => {
    // Choosing the side already in sight changes nothing and costs no request. The flag is read
    // from screen.state at the press.
    if (showPerson === screen.state.showPerson) return
    // The flag must be stored before reload, because loadSide gets nothing but the screen to learn
    // the side from.
    screen.setState({ showPerson })
    reload()
  }
  const readReminders = () => {
    // More may come in while they are read.
    const clear = () => screen.setState({ seen: latestCounts.current })
    // Runs once on leaving and is passed on as refreshCount as well. Say the store holds an object
    // with count 3: it becomes seen, and the row shows 0. If a new object with count 1 replaces
    // it, seen no longer equals counts and the row shows 1, until clear runs again.
    clear()
    navigation.navigate('MessageService', { refreshCount: clear })
  }
  const icon = (name: 'employees' | 'counterparties') => <Picture name={name} width={18} />
  const addEmployee = { text: '新增员工', icon: icon('employees'), choose: () => navigation.navigate('EmployeeAdd') }
  // The service row needs both empNotify and at least one loaded section, so an empty list has no
  // head and keeps its whole space for the notice. Its height is passed along with its content, as
  // the list is told its row height too.
  return (
    <Page
      title="联系人"
      back={false}
      right={
        <>
          <NavBarButton
            ref={sidesButton}
            label="切换"
            right={54}
            rightFunc={() => screen.sides.show(sidesButton.current)}
          >
            <Picture name="switch_side" width={20} />
          </NavBarButton>
          <NavBarButton ref={addButton} label="新增" rightFunc={() => screen.adding.show(addButton.current)}>
            <SharedPicture name="nav_add" width={19} />
          </NavBarButton>
        </>
      }
    >
      <PressRow style={styles.search} onPress={() => navigation.navigate('ContactsSearch')}>
        <SharedPicture name="search" width={16} />
        <Text style={styles.hint}>请输入关键字</Text>
      </PressRow>
      <RefreshIndexedList
        {...list}
        rowHeight={70}
        head={
          messageData?.empNotify && list.data.length
            ? {
                height: serviceRowHeight,
                content: (
                  <ServiceRow
                    group={messageData}
                    unread={seen === counts ? 0 : (counts?.count ?? 0)}
                    onPress={readReminders}
                  />
                ),
              }
            : undefined
        }
        renderRow={(row) => (
          <PersonRow
            person={row}
            corners={6}
            onPress={() => navigation.push('ContactsDetails', { id: row.id, isPerson: row.source === 'ROSTER' })}
          />
        )}
      />
      <PopoverMenu
        ref={screen.part('sides')}
        items={[
          { text: '显示员工', icon: icon('employees'), choose: turnTo(true) },
          { text: '显示往来方', icon: icon('counterparties'), choose: turnTo(false) },
        ]}
      />
      <PopoverMenu
        ref={screen.part('adding')}
        items={[
          ...(mayAddEmployees ? [addEmployee] : []),
          {
            text: '新增往来方',
            icon: icon('counterparties'),
            choose: () => navigation.navigate('ContactsAdd'),
          },
        ]}
      />
      <ListMovedTip
        listKey={Constants.Key_Contacts_List_Change}
        icon={<Picture name="switch_side" width={30} color={Color.themeColor} />}
        right={61}
        note="联系人搬家到这儿了噢~点击这里切换员工和往来方显示"
      />
    </Page>
  )
}

/**
 * The radius of 17 is half the height of 34, which makes the ends of the search field fully round.
 */
const styles = StyleSheet.create({
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    height: 34,
    marginVertical: 9,
    marginHorizontal: 12,
    borderRadius: 17,
    backgroundColor: 'white',
  },
  hint: { fontSize: 14, color: '#aaaaaa' },
})
