/*
 * Fills the shared tab with noted fees. A fee that a document has taken opens its details, any
 * other opens for editing, and ticked fees go on to the choice of a bill type.
 */
import { useScreen } from '@/screen/useScreen'
import { geMineFeedList, setMineFeedListFooter } from './FeeDiaryActions'
import { feeFacts, isUsed } from './importFacts'
import { NotebookTab } from './NotebookTab'

/** What the user has noted, to be imported into documents. */
export function MineFeeItemPage() {
  const [, { navigation }] = useScreen({})
  // The bar takes all three elements, the button of an empty list just the first two. `saved` is
  // the tab's `reload`, so a newly filed note gets into the list.
  const note = (saved: () => void) => ['记一笔', () => navigation.push('MakeNote', { saved }), ''] as const
  return (
    <NotebookTab
      slice="mineFeedReducer"
      load={geMineFeedList}
      footer={setMineFeedListFooter}
      facts={feeFacts}
      open={(item, saved) =>
        isUsed(item)
          ? navigation.push('FeedDetail', { item })
          : navigation.push('MakeNote', { item, isEdit: true, saved })
      }
      other={() => ['导入单据', (empFeeDiary) => navigation.push('SelectBillType', { empFeeDiary })]}
      main={note}
      none={(reload) => [note(reload)[0], note(reload)[1]]}
    />
  )
}
