import { endEditing } from '@/component/base/editing'
import { SearchInput } from '@/component/row/SearchInput'
import type { Navigation } from '@/screen/navigation'

/** Looks like a search field, and leads to the page that searches. */
export function SearchDoor({ text, navigation }: { text?: string; navigation: Navigation }) {
  const open = () => {
    // What is typed next belongs to the other page.
    endEditing()
    navigation.push('ProductSearch')
  }
  return <SearchInput hideClearBtn defaultValue={text} onFocus={open} />
}
