import { StyleSheet, View } from 'react-native'
import { WideButton } from '@/component/base/WideButton'
import { NodeCheckBox } from '@/component/fold/NodeCheckBox'
import { IndexedList } from '@/component/list/IndexedList'
import { PersonRow } from '@/component/list/PersonRow'
import { ExceptionView } from '@/component/page/ExceptionView'
import { Page } from '@/component/page/Page'
import { useLoaded } from '@/component/page/useLoaded'
import { PinyinSearchBar } from '@/component/row/PinyinSearchBar'
import type { PinyinSearchBarHandle } from '@/component/row/PinyinSearchBar'
import { useScreen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { Person } from '@/service/endpoints/approvalApi'
import type { ContactSection, RosterEntry } from '@/service/endpoints/contactsApi'

/** Each person's own record holds the mark, so that it outlives a search. */
type Marked = RosterEntry & { checked?: boolean }
const noData = { text: '没有相关数据', icon: 'no_data', reload: false } as const

interface RosterPickerProps {
  title: string
  /** Ticked from the start. */
  chosen?: Person[]
  searches?: boolean
  /** Takes those who are ticked, or nothing as long as the colleagues have not come. */
  save: (people: RosterEntry[] | undefined) => void
}

/** A page on which colleagues are ticked. */
export function RosterPicker({ title, chosen = [], searches, save }: RosterPickerProps) {
  const [{ sections }, screen] = useScreen<
    { sections: ContactSection<Marked>[] },
    object,
    { search: PinyinSearchBarHandle }
  >({ sections: [] })

  const load = async () => {
    const reply = await Api.GetRosterList()
    const sections: ContactSection<Marked>[] = reply.data ?? []
    for (const person of sections.flatMap(({ data }) => data)) {
      person.checked = chosen.some(({ id }) => id === person.id)
    }
    if (searches) screen.search.initPinyinData(sections)
    screen.setState({ sections })
    return reply
  }
  const roster = useLoaded<ContactSection<Marked>[] | null>(load, { noData })
  const ticked = () => roster.data?.flatMap(({ data }) => data).filter(({ checked }) => checked)
  return (
    <Page title={title} bottom={<WideButton title="确定" onPress={() => save(ticked())} />}>
      {searches && (
        <PinyinSearchBar ref={screen.part('search')} resultData={(sections) => screen.setState({ sections })} />
      )}
      <View style={styles.list}>
        <IndexedList
          sections={sections}
          renderRow={(person) => (
            <PersonRow person={person}>
              <NodeCheckBox
                check={person.checked}
                data={person}
                checkBoxPress={() => void (person.checked = !person.checked)}
              />
            </PersonRow>
          )}
        />
        <ExceptionView
          showException={!!roster.data && !sections.length}
          exceptionInfo={noData.text}
          exceptionIcon={noData.icon}
        />
        {roster.covers}
      </View>
    </Page>
  )
}

const styles = StyleSheet.create({
  list: { flex: 1 },
})
