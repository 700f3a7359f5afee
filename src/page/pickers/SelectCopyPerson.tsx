import { View, StyleSheet } from 'react-native'
import { ExceptionView } from '@/component/page/ExceptionView'
import { IndexedList } from '@/component/list/IndexedList'
import { NodeCheckBox } from '@/component/fold/NodeCheckBox'
import { Page } from '@/component/page/Page'
import { PersonRow } from '@/component/list/PersonRow'
import { PinyinSearchBar } from '@/component/row/PinyinSearchBar'
import type { PinyinSearchBarHandle } from '@/component/row/PinyinSearchBar'
import { WideButton } from '@/component/base/WideButton'
import { useLoaded } from '@/component/page/useLoaded'
import { useScreen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { ContactSection, RosterEntry } from '@/service/endpoints/contactsApi'
import type { PickerRoutes } from './routes'

/** Each person's own record holds the mark, so that it outlives a search. */
type Marked = RosterEntry & { checked?: boolean }
const noData = { text: '没有相关数据', icon: 'no_data', reload: false } as const

/** Ticks the colleagues who receive a copy. */
export function SelectCopyPerson() {
  const [{ sections }, screen] = useScreen<
    { sections: ContactSection<Marked>[] },
    PickerRoutes['SelectCopyPerson'],
    { search: PinyinSearchBarHandle }
  >({ sections: [] })
  const { hasSelectedCopy = [], selectCopy } = screen.params

  const load = async () => {
    const reply = await Api.GetRosterList()
    const sections: ContactSection<Marked>[] = reply.data ?? []
    for (const person of sections.flatMap(({ data }) => data)) {
      person.checked = hasSelectedCopy.some(({ id }) => id === person.id)
    }
    screen.search.initPinyinData(sections)
    screen.setState({ sections })
    return reply
  }
  const roster = useLoaded<ContactSection<Marked>[] | null>(load, { noData })
  const save = () => {
    const people = roster.data?.flatMap(({ data }) => data).filter(({ checked }) => checked)
    // Without the roster nothing could be changed.
    selectCopy(people ?? hasSelectedCopy)
    screen.navigation.goBack()
  }
  return (
    <Page title="选择抄送人" bottom={<WideButton title="确定" onPress={save} />}>
      <PinyinSearchBar ref={screen.part('search')} resultData={(sections) => screen.setState({ sections })} />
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
