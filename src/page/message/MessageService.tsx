/*
 * Shows the message groups as rows with an icon, the time and text of their notification, and an
 * unread badge. The rows come from the page's own messageList, while the badges come from
 * messageCounts in the store, and the two are matched by title. The callback given to useScreen
 * sets the total to 0, and opening a group sets only that group's entry to 0. Going back calls
 * refreshCount, if the route brought one.
 */
import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { Picture } from '@/assets/message'
import type { PictureName } from '@/assets/message'
import { CountBadge } from '@/component/base/CountBadge'
import { PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { RefreshListView } from '@/component/list/RefreshListView'
import { Page } from '@/component/page/Page'
import { getMessageGroup, setMessageCount } from '@/page/home/MessageActions'
import { useOwnList } from '@/screen/lists'
import { useScreen } from '@/screen/useScreen'
import { Color } from '@/service/Color'
import { DateTool } from '@/service/DateTool'
import type { MessageGroup } from '@/service/endpoints/messageApi'
import type { RootState, Thunk } from '@/store/createAppStore'
import { newList } from '@/store/pagedSlice'
import type { MessageRoutes } from './routes'

/**
 * Keyed by the group's title as it arrives. GroupRow falls back to 'system_reminder' for a title
 * that is not here, hence the undefined in the type.
 */
const icons: Record<string, PictureName | undefined> = {
  审批提醒: 'approval_reminder',
  支付提醒: 'payment_reminder',
  付款提醒: 'paying_reminder',
  收款提醒: 'receiving_reminder',
}

/** The user has seen the unread ones of a group, or that there are any. */
const seen =
  (group?: string): Thunk =>
  (dispatch, getState) => {
    // Read when the thunk runs, so a later call of the same callback works on the counts of that
    // moment. Without counts there is nothing to lower.
    const counts = getState().messageReducer.messageCounts
    if (!counts) return
    // Without a group no titled entry matches, so the groups keep their counts. From count 5 with
    // A 3 and B 2, seen() gives 0 with A 3 and B 2, while seen('A') gives 5 with A 0 and B 2.
    const sub = counts.sub?.map((entry) => (entry.title === group ? { ...entry, count: 0 } : entry)) ?? []
    dispatch(setMessageCount({ count: group === undefined ? 0 : counts.count, sub }))
  }

/** The service reminders, a row for each kind. */
export function MessageService() {
  const [, screen] = useScreen<typeof newList & { messageList: MessageGroup[] }, MessageRoutes['MessageService']>(
    { ...newList, messageList: [] },
    (page) => void page.dispatch(seen()),
  )
  const counts = useSelector(({ messageReducer }: RootState) => messageReducer.messageCounts?.sub ?? none)
  const { list } = useOwnList<MessageGroup, 'messageList'>(screen, 'messageList', {
    load: (page, held) => getMessageGroup(held, page, screen),
    reloadOn: ['notify.update'],
  })
  // refreshCount runs after goBack has been called, and is optional because the route may be
  // opened without params.
  const back = () => {
    screen.navigation.goBack()
    screen.params?.refreshCount?.()
  }
  // The badge is cleared before the page opens. The same callback travels along, so that the
  // Message page can clear the group again.
  const open = ({ title, categoryDid }: MessageGroup) => {
    const updateMessageCount = () => void screen.dispatch(seen(title))
    updateMessageCount()
    screen.navigation.push('Message', { categoryDid, updateMessageCount })
  }
  // Groups without a notification have nothing to show in a row. They are left out of the display
  // only; list.data keeps them.
  const groups = list.data.filter(({ empNotify }) => empNotify)
  return (
    <Page title="服务提醒" white back={back}>
      <RefreshListView
        {...list}
        data={groups}
        // All groups come at once.
        onEndReached={undefined}
        renderItem={(group) => (
          <GroupRow
            group={group}
            count={counts.findLast(({ title }) => title === group.title)?.count ?? 0}
            open={() => open(group)}
          />
        )}
      />
    </Page>
  )
}

/**
 * One shared array, because useSelector compares by reference: a fresh [] in the selector would
 * look like a change each time it runs. It is read only while rendering, when the module has long
 * been evaluated.
 */
const none: never[] = []

interface GroupRowProps {
  group: MessageGroup
  count: number
  open: () => void
}

/**
 * empNotify is optional in the type, though MessageService passes only groups that have one. The
 * fallbacks here satisfy the type.
 */
const GroupRow = ({ group: { title, empNotify }, count, open }: GroupRowProps) => (
  <PressRow style={styles.row} onPress={open}>
    <View>
      <Picture name={icons[title] ?? 'system_reminder'} width={44} />
      <CountBadge number={count} />
    </View>
    <View style={styles.lines}>
      <View style={styles.line}>
        <Text style={styles.title} numberOfLines={1}>
          {title}
        </Text>
        <Text style={styles.small}>{DateTool.fnTime(empNotify?.createTime ?? 0)}</Text>
      </View>
      <Text style={styles.content} numberOfLines={1}>
        {empNotify?.content}
      </Text>
    </View>
  </PressRow>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 15,
    paddingVertical: 14,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#eeeeee',
    backgroundColor: 'white',
  },
  lines: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1, fontSize: 16, lineHeight: 22, color: Color.text },
  small: { fontSize: 12, color: Color.quietGray },
  content: { fontSize: 13, lineHeight: 19, color: Color.quietGray },
})
