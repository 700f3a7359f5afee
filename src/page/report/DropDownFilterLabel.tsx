import { FilterTabButton } from '@/component/filter/FilterTabButton'
import type { FilterLabelProps } from '@/component/filter/useFilterLabel'

/** One label of the strip over a report page: only the open one stands out. */
export const DropDownFilterLabel = (props: FilterLabelProps) => <FilterTabButton {...props} staysGrey />
