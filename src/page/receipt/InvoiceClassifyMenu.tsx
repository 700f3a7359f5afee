/*
 * Lets the user pick an invoice type from a drop-down grid and passes its code on as a filter. The
 * parent reaches the menu through `ref`, which goes to `useDropMenu`. A choice is remembered for
 * the grid, closes the panel and then leaves through `searchClassify`; the search itself is the
 * caller's work.
 */
import { useState } from 'react'
import type { Ref } from 'react'
import { StyleSheet } from 'react-native'
import { useDropMenu } from '@/component/filter/dropMenu'
import type { DropMenu } from '@/component/filter/dropMenu'
import { DropPanel } from '@/component/filter/DropPanel'
import { OptionGrid } from '@/component/filter/OptionGrid'
import type { Option } from '@/component/filter/OptionGrid'
import { Constants } from '@/service/Constants/Constants'

/**
 * The order here is the order handed to the grid, with the entry for all types first.
 */
const types: readonly Option<string>[] = [
  { name: '全部', value: '' },
  { name: '增值税专票', value: Constants.Invoice_Type_DEDICATED },
  { name: '增值税普票', value: Constants.Invoice_Type_GENERAL },
  { name: '增值税卷票', value: Constants.Invoice_Type_ROLL },
  { name: '出租车票', value: Constants.Invoice_Type_TAXI },
  { name: '火车票', value: Constants.Invoice_Type_TRAIN },
  { name: '行程单', value: Constants.Invoice_Type_AIR },
  { name: '客运发票', value: Constants.Invoice_Type_VANSCAR },
  { name: '过路费发票', value: Constants.Invoice_Type_ROAD },
  { name: '定额发票', value: Constants.Invoice_Type_QUOTA },
  { name: '机打发票', value: Constants.Invoice_Type_PRINTED },
  { name: '其他发票', value: Constants.Invoice_Type_OTHER },
]

interface InvoiceClassifyMenuProps {
  ref?: Ref<DropMenu>
  /** Gets an empty code for all types. */
  searchClassify: (type: string) => void
}

/** Narrows a list of invoices to one type. */
export function InvoiceClassifyMenu({ ref, searchClassify }: InvoiceClassifyMenuProps) {
  const menu = useDropMenu(ref)
  // Null until something is chosen. The choice lives here, and the parent hears of it only through
  // `searchClassify`.
  const [chosen, setChosen] = useState<Option<string> | null>(null)
  const choose = (option: Option<string> | null) => {
    setChosen(option)
    menu.close()
    // A null option is sent as the same code as the first entry, so the caller gets a string
    // either way. Choosing 出租车票 sends `Constants.Invoice_Type_TAXI`.
    searchClassify(option?.value ?? '')
  }
  return (
    <DropPanel {...menu} height={200} dim={0.3} fades style={styles.panel}>
      <OptionGrid options={types} chosen={chosen} choose={choose} />
    </DropPanel>
  )
}

const styles = StyleSheet.create({
  panel: { justifyContent: 'center' },
})
