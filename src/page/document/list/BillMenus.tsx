/*
 * Shows the types of document as a grid of icons in a drop-down panel and reports the one that is
 * tapped. The types come from outside: the owner calls initData through the ref, which also
 * carries the functions of the menu itself. Until then the grid has no cells, not even the one for
 * all types.
 */
import { useImperativeHandle, useState } from 'react'
import type { Ref } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { Picture } from '@/assets/work'
import { FitText } from '@/component/base/FitText'
import { PressRow } from '@/component/base/PressArea'
import { useDropMenu } from '@/component/filter/dropMenu'
import type { DropMenu } from '@/component/filter/dropMenu'
import { DropPanel } from '@/component/filter/DropPanel'
import { NetImage } from '@/component/picture/NetImage'
import type { TradeTypesTaker } from '@/page/home/HomeActions'
import { Color } from '@/service/Color'
import type { TradeTemplate } from '@/service/endpoints/tradeApi'

interface BillCategoryMenuProps {
  ref?: Ref<DropMenu & TradeTypesTaker>
  /** Gets nothing for "全部". */
  searchClassify: (type: TradeTemplate | null) => void
}

/** Narrows a list of documents to one type. It is empty until the types have come. */
export function BillCategoryMenu({ ref, searchClassify }: BillCategoryMenuProps) {
  // The null that initData puts in front stands for all types; it gets the label 全部, a picture of
  // its own and the key 'all'.
  const [types, setTypes] = useState<(TradeTemplate | null)[]>([])
  const [handle, setHandle] = useState<DropMenu | null>(null)
  const menu = useDropMenu(setHandle)
  // The handle is null until useDropMenu delivers it through setHandle, so the ref is built again
  // when it changes. Spreading null adds nothing, which means initData can be called even before
  // that.
  useImperativeHandle(ref, () => ({ ...handle!, initData: (types) => setTypes([null, ...types]) }), [handle])
  // Keeps the order of types, so that names[index] is the label of the same cell.
  const names = types.map((type) => type?.name ?? '全部')
  const choose = (type: TradeTemplate | null) => {
    menu.close()
    searchClassify(type)
  }
  return (
    <DropPanel {...menu} height={200} fades>
      <ScrollView contentContainerStyle={styles.grid}>
        {types.map((type, index) => (
          <PressRow key={type?.id ?? 'all'} style={styles.cell} onPress={() => choose(type)}>
            {type ? <NetImage imageUrl={type.icon} style={styles.icon} /> : <Picture name="qbgn" width={28} />}
            <FitText style={styles.name} smallest={10.5} column={names}>
              {names[index]}
            </FitText>
          </PressRow>
        ))}
      </ScrollView>
    </DropPanel>
  )
}

/**
 * Cells of 20% put five in a row. Eleven types and 全部 make 12 cells in three rows, 3 × 85 = 255
 * high, which exceeds the panel's 200 and has to scroll.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '20%', height: 85, alignItems: 'center', justifyContent: 'center', gap: 8, paddingHorizontal: 2 },
  icon: { width: 28, height: 28 },
  name: { alignSelf: 'stretch', fontSize: 12, lineHeight: 17, textAlign: 'center', color: Color.rowText },
})
