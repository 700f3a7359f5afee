/*
 * Edits two lists, the user's own apps and those left to choose from, in the screen's state.
 * Adding and removing go through functions that answer either both new lists or a text of refusal,
 * while dragging replaces the order of the own apps directly. Types of documents that load later
 * are worked into both lists. Saving stores the result, announces it to the home grid and goes
 * back there.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/work'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { NavBarButton } from '@/component/page/NavBarButton'
import { Page } from '@/component/page/Page'
import { guardPresses } from '@/platform/pressGuard'
import { useScreen } from '@/screen/useScreen'
import { useUserAuthes } from '@/screen/useUser'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import { Tool } from '@/service/Tool'
import type { WorkAppTile } from '@/service/workApps'
import { getTradeList } from '../HomeActions'
import { AppGrid } from './AppGrid'
import { AppSection } from './AppSection'
import { AppTile } from './AppTile'
import { addApp, editedApps, keepApps, offerTypes, removeApp, startEditing } from './arrangement'
import type { AppLists, Editing } from './arrangement'
import { offeredApps, sections } from './catalogue'
import { DragGrid } from './DragGrid'

const hint = '你可以将常用的应用添加到Fenvora工作页 也可以按住拖动调整应用程序'

/** Lets the user choose and order the apps of the home page. Nothing is kept before "完成". */
export function WorkDragPage() {
  const userAuthes = useUserAuthes()
  // The own apps take on the offered tiles that match them, and the left ones are the offered
  // tiles not among them.
  const [{ own, left, dragging }, screen] = useScreen(
    ({ dragData = [], workData = [] }: Partial<AppLists>) => ({
      ...startEditing(dragData, [...offeredApps(userAuthes), ...workData]),
      dragging: false,
    }),
    (page) => {
      // The state is read when the reply comes, so apps moved in the meantime stay where the user
      // put them.
      const take = (types: WorkAppTile[]) => page.setState(offerTypes(page.state, types))
      // A reply without billIcons counts as an empty list: the left apps then lose their types of
      // documents, but the own ones keep theirs.
      void page.dispatch(getTradeList({ setState: ({ billIcons = [] }) => take(billIcons) }))
    },
  )
  const edit = (result: Editing | string) => {
    // A text means refusal, such as a fifteenth app or the removal of the last one. The lists stay
    // as they are.
    if (typeof result === 'string') return Tool.showToast(result)
    screen.setState(result)
    // The next app has moved under the finger.
    guardPresses()
  }
  const save = () => {
    // editedApps sets touch to false, so the home page shows documents before default tiles: "合同管理
    // 2" here becomes "2 合同管理" there.
    keepApps(editedApps(screen.state.own))
    screen.navigation.navigate('Home')
  }
  // Scrolling stops during a drag, as both would use the same movement of the finger. The left
  // apps show only under a section with their key, so those of the company need the right to read
  // employees.
  return (
    <Page
      title="管理我的应用"
      white
      right={
        <NavBarButton rightFunc={save}>
          <View style={styles.done}>
            <Text style={styles.doneText}>完成</Text>
          </View>
        </NavBarButton>
      }
    >
      <ScrollView showsVerticalScrollIndicator={false} scrollEnabled={!dragging}>
        <View style={styles.own}>
          <Text style={styles.hint}>{hint}</Text>
          <DragGrid
            apps={own}
            draw={(app) => (
              <AppTile app={app} size={26}>
                <PressArea
                  aria-label={`移除${app.name}`}
                  style={styles.remove}
                  onPress={() => edit(removeApp(screen.state, app))}
                >
                  <Picture name="remove_app" width={16} />
                </PressArea>
              </AppTile>
            )}
            dragging={(now) => screen.setState({ dragging: now })}
            moved={(apps) => screen.setState({ own: apps })}
          />
        </View>
        {sections(userAuthes, '企业办公').map(([title, key]) => (
          <AppSection key={key} title={title}>
            <AppGrid
              label={title}
              apps={left.filter((app) => app.key === key)}
              press={(app) => edit(addApp(screen.state, app))}
              sign={<Picture name="add_app" width={16} style={styles.add} />}
            />
          </AppSection>
        ))}
        <View style={{ height: Constants.tabMarginHeight }} />
      </ScrollView>
    </Page>
  )
}

/**
 * The area for removing is 30 wide with a sign of 16 in its middle, which leaves (30 - 16) / 2 = 7
 * on each side. The sign for adding has no such area and needs the offsets of 7 to lie in the same
 * spot.
 */
const styles = StyleSheet.create({
  done: { paddingHorizontal: 7, paddingVertical: 5, borderRadius: 4, backgroundColor: Color.themeColor },
  doneText: { fontSize: 14, color: 'white' },
  own: { marginBottom: 10, paddingHorizontal: 10, paddingVertical: 14, backgroundColor: 'white' },
  // Each of its two sentences gets a line.
  hint: {
    alignSelf: 'center',
    width: 250,
    marginBottom: 6,
    fontSize: 13,
    lineHeight: 20,
    textAlign: 'center',
    color: Color.quietGray,
  },
  // Both signs lie on the upper right corner of the picture.
  remove: {
    position: 'absolute',
    top: 0,
    left: '50%',
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
  },
  add: { position: 'absolute', top: 7, left: '50%', marginLeft: 7 },
})
