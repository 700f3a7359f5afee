import { FilterStrip } from '@/component/filter/FilterStrip'
import type { FilterStripProps } from '@/component/filter/FilterStrip'
import { searchLabels } from './approvalSearch'
import type { SearchKind } from './approvalSearch'

/** The labels over an approval list that open its filters. */
export const ApprovalSearchBar = (props: Pick<FilterStripProps<SearchKind>, 'ref' | 'searchTypeChange'>) => (
  <FilterStrip labels={searchLabels} {...props} />
)
