import { PickList } from '@/component/list/PickList'
import { NavClearButton } from '@/component/page/NavClearButton'
import { Page } from '@/component/page/Page'
import { SearchRow } from '@/component/row/SearchRow'
import { askRows } from '@/screen/ask'
import { passes } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import type { ApiReply, Id } from '@/service/ApiReply'
import { Tool } from '@/service/Tool'

interface ServiceSearchProps<Row> {
  title: string
  placeholder: string
  /** Asks the service for the records whose name holds the text. */
  find(name: string): Promise<ApiReply<Row[] | null>>
  /** What the user is told about a search without text, and about one that finds nothing. */
  blank?: string
  none: string
  /** The records to begin with. Typing filters them; then only the magnifier asks the service. */
  offered?: readonly Row[]
  /** Missing where nobody waits for the choice. */
  select?: (row: Row) => void
  /** Offers to hand back no choice. */
  clear?: () => void
}

/** Finds a record by its name and hands it back. A search that finds nothing leaves the earlier hits. */
export function ServiceSearch<Row extends { id: Id; name: string }>({
  title,
  placeholder,
  find,
  blank = '',
  none,
  offered,
  select,
  clear,
}: ServiceSearchProps<Row>) {
  const [{ text, rows }, screen] = useScreen<{ text: string; rows: readonly Row[] }>({ text: '', rows: offered ?? [] })
  const type = (text: string) =>
    screen.setState({ text, ...(offered && { rows: offered.filter(({ name }) => name?.includes(text)) }) })
  const search = () => {
    const { text } = screen.state
    if (!passes([[Tool.isEmptyString(text), blank]])) return
    void askRows(
      () => find(text),
      none,
      (rows) => screen.setState({ rows }),
    )
  }
  const close = (hand: () => void) => () => {
    hand()
    screen.navigation.goBack()
  }
  return (
    <Page title={title} right={clear && <NavClearButton rightFunc={close(clear)} />}>
      <SearchRow
        placeholder={placeholder}
        value={text}
        onChangeText={type}
        search={search}
        searchesOnLeaving={!offered}
      />
      <PickList rows={rows} text={({ name }) => name} pick={(row) => close(() => select?.(row))()} />
    </Page>
  )
}
