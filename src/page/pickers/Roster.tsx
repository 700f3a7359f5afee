/*
 * Loads the colleagues once through `useLoaded` and lists them in sections, with a check box per
 * person. The marks belong to the page around it, which answers `isMarked` and handles `press`.
 * The search bar gets the full list after loading and writes its results into the same `sections`
 * state that loading fills, so the list draws from one place.
 */
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { NodeCheckBox } from '@/component/fold/NodeCheckBox'
import { IndexedList } from '@/component/list/IndexedList'
import { PersonRow } from '@/component/list/PersonRow'
import { ExceptionView } from '@/component/page/ExceptionView'
import { useLoaded } from '@/component/page/useLoaded'
import { PinyinSearchBar } from '@/component/row/PinyinSearchBar'
import type { PinyinSearchBarHandle } from '@/component/row/PinyinSearchBar'
import { Api } from '@/service/Api'
import type { ContactSection, RosterEntry } from '@/service/endpoints/contactsApi'

/**
 * Used twice: for a roster that comes back empty, and for a search that finds nobody.
 */
const noData = { text: '没有相关数据', icon: 'no_data', reload: false } as const

interface RosterProps {
  isMarked: (person: RosterEntry) => boolean
  /** Without it the marks only show. */
  press?: (person: RosterEntry) => void
  searches?: boolean
  letters?: boolean
  /**
   * Gets all people in one flat list, whatever a search shows; it is not called for an empty
   * roster.
   */
  loaded?: (people: RosterEntry[]) => void
}

/** All colleagues by their initial letters, with the page's marks. */
export function Roster({ isMarked, press, searches, letters, loaded }: RosterProps) {
  const search = useRef<PinyinSearchBarHandle>(null)
  // What is on show now: the whole roster, or what the search bar found in it.
  const [sections, setSections] = useState<ContactSection[]>([])
  const load = async () => {
    const reply = await Api.GetRosterList()
    const all = reply.data ?? []
    // The ref is empty when `searches` is off, and then there is nothing to prepare.
    search.current?.initPinyinData(all)
    setSections(all)
    // Passes on `all`, not `sections`, which a search narrows.
    if (all.length) loaded?.(all.flatMap(({ data }) => data))
    return reply
  }
  const roster = useLoaded(load, { noData })
  return (
    <View style={styles.area}>
      {searches && <PinyinSearchBar ref={search} resultData={setSections} />}
      <View style={styles.area}>
        <IndexedList
          sections={sections}
          letters={letters}
          renderRow={(person) => (
            <PersonRow person={person}>
              <NodeCheckBox check={isMarked(person)} data={person} checkBoxPress={press} />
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
    </View>
  )
}

const styles = StyleSheet.create({
  area: { flex: 1 },
})
