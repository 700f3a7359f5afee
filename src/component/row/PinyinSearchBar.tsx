import { useImperativeHandle, useRef } from 'react'
import type { Ref } from 'react'
import { StyleSheet } from 'react-native'
import type { ContactSection, RosterEntry } from '@/service/endpoints/contactsApi'
import { Tool } from '@/service/Tool'
import { addPinyin, matchesNameOrPinyin } from './pinyin'
import { SearchInput } from './SearchInput'

export interface PinyinSearchBarHandle {
  /** Takes the roster to search in. It adds the pinyin to each person's own record. */
  initPinyinData(sections: ContactSection[]): void
}

interface PinyinSearchBarProps {
  ref?: Ref<PinyinSearchBarHandle>
  /** Gets the sections to show, with the same records, and their keys. */
  resultData: (sections: ContactSection[], keys: string[]) => void
}

/** Finds people of the roster by name or pinyin while the name is typed. */
export function PinyinSearchBar({ ref, resultData }: PinyinSearchBarProps) {
  const roster = useRef<ContactSection[]>([])
  const typed = useRef('')
  const report = () => {
    const isBlank = Tool.isEmptyString(typed.current)
    const sections = isBlank ? roster.current : sectionsOf(roster.current, typed.current)
    resultData(
      sections,
      sections.map(({ key }) => key),
    )
  }
  useImperativeHandle(ref, () => ({
    initPinyinData(sections) {
      roster.current = sections
      const people = sections.flatMap(({ data }) => data)
      // What stands in the input already is looked up in the new roster too.
      void addPinyin(people, 'name').then(() => {
        if (!Tool.isEmptyString(typed.current)) report()
      })
    },
  }))
  const search = (text: string) => {
    typed.current = text
    report()
  }
  return <SearchInput placeholder="" hideClearBtn onChangeText={search} style={styles.input} />
}

/** The people who match, under their index letters. */
function sectionsOf(roster: ContactSection[], typed: string): ContactSection[] {
  const hits = roster.flatMap(({ data }) => data).filter((person) => matchesNameOrPinyin(person, typed))
  const keys = [...new Set(hits.map(({ sort }) => sort))].sort()
  return keys.map((key) => ({ key, data: hits.filter(({ sort }: RosterEntry) => sort === key) }))
}

const styles = StyleSheet.create({
  input: { height: 30, marginHorizontal: 10, borderRadius: 15 },
})
