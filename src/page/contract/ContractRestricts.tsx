/*
 * Edits the readers of a contract as two separate lists, departments and people, each behind its
 * own tab. The lists start from the route parameters and change in the screen state as units and
 * people are pressed; the chips below show the current choice. Nothing reaches the caller until
 * save joins the lists and hands them to selectOrganization. Going back asks for confirmation
 * first and hands over nothing.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { Text } from '@/component/base/Text'
import { WideButton } from '@/component/base/WideButton'
import { Page } from '@/component/page/Page'
import { SwipeTabs } from '@/component/page/SwipeTabs'
import { Organization } from '@/page/pickers/Organization'
import { Roster } from '@/page/pickers/Roster'
import { confirmLeave } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import { Color } from '@/service/Color'
import type { OrgNode } from '@/service/endpoints/commonApi'
import type { RestrictEntry } from '@/service/endpoints/contractApi'
import { allUnits, entryFor, liveEntries, names, toggle } from './restricts'
import type { ContractRoutes } from './routes'

/**
 * The lists stay apart while editing because each tab marks and toggles its own. The target of an
 * entry, ORG or EMP, still tells them apart after they are joined.
 */
interface Readers {
  units: RestrictEntry[]
  people: RestrictEntry[]
}
type Params = ContractRoutes['ContractRestricts']

/**
 * Either list may be missing from the route and then starts empty.
 */
const start = ({ organizationData = [], personData = [] }: Params): Readers => ({
  units: organizationData,
  people: personData,
})

/** Chooses the departments and the people that may read a contract. */
export function ContractRestricts() {
  const [{ units, people }, screen] = useScreen(start)
  const { navigation, params } = screen
  /** A stored contract that names nobody is open to all. */
  const markAll = (nodes: OrgNode[]) => {
    // The test looks at the parameters and not at the state, because it asks what the contract
    // named when the page opened.
    const { organizationData = [], personData = [], isNew } = params
    if (isNew || organizationData.length || personData.length) return
    // Openness is turned into explicit entries so that single departments can be unmarked.
    // Pressing save without a change therefore hands back an entry for each unit and not an empty
    // list.
    screen.setState({ units: allUnits(nodes).map((unit) => entryFor(unit, 'ORG')) })
  }
  const save = () => {
    const { units, people } = screen.state
    // The full lists go back, including entries that liveEntries keeps out of the chips.
    // ContractMoreRows stores the joined list and splits it by target when the page is opened
    // again.
    params.selectOrganization([...units, ...people])
    navigation.goBack()
  }
  // A department and a person may share an id, so the key of a chip joins target and orgId: "ORG7"
  // and "EMP7" stay distinct.
  const chips = liveEntries([...units, ...people])
  return (
    <Page
      title="查阅权限"
      back={() => confirmLeave(navigation.goBack)}
      bottom={
        <View style={styles.bottom}>
          {chips.length > 0 && (
            <ScrollView style={styles.scroller} contentContainerStyle={styles.chips}>
              {chips.map(({ target, orgId, org }) => (
                <Text key={target + orgId} style={styles.chip}>
                  {org}
                </Text>
              ))}
            </ScrollView>
          )}
          <WideButton title="确定" onPress={save} />
        </View>
      }
    >
      <SwipeTabs
        swipes={false}
        tabs={[
          [
            '添加组织',
            <Organization
              key="units"
              loaded={markAll}
              isMarked={(unit) => names(units, unit)}
              checkBoxPress={(unit) => screen.setState({ units: toggle(screen.state.units, unit, 'ORG') })}
            />,
          ],
          [
            '添加员工',
            <Roster
              key="people"
              searches
              isMarked={(person) => names(people, person)}
              press={(person) => screen.setState({ people: toggle(screen.state.people, person, 'EMP') })}
            />,
          ],
        ]}
      />
    </Page>
  )
}

const styles = StyleSheet.create({
  bottom: { flex: 1 },
  scroller: { maxHeight: 170, flexGrow: 0 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingHorizontal: 15, paddingTop: 12 },
  chip: {
    paddingHorizontal: 10,
    borderRadius: 13,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 26,
    color: Color.themeColor,
    backgroundColor: '#eef1ff',
  },
})
