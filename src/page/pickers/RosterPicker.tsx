import { useRef, useState } from 'react'
import { WideButton } from '@/component/base/WideButton'
import { Page } from '@/component/page/Page'
import type { Person } from '@/service/endpoints/approvalApi'
import type { RosterEntry } from '@/service/endpoints/contactsApi'
import { Roster } from './Roster'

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
  const [ticked, setTicked] = useState(() => chosen.map(({ id }) => id))
  const roster = useRef<RosterEntry[]>(undefined)
  const isMarked = ({ id }: RosterEntry) => ticked.includes(id)
  const press = ({ id }: RosterEntry) =>
    setTicked((now) => (now.includes(id) ? now.filter((each) => each !== id) : [...now, id]))
  return (
    <Page title={title} bottom={<WideButton title="确定" onPress={() => save(roster.current?.filter(isMarked))} />}>
      <Roster
        searches={searches}
        isMarked={isMarked}
        press={press}
        loaded={(people) => {
          roster.current = people
        }}
      />
    </Page>
  )
}
