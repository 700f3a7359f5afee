import { useImperativeHandle, useState } from 'react'
import type { Ref } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { Picture } from '@/assets/work'
import { PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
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
  const [types, setTypes] = useState<(TradeTemplate | null)[]>([])
  const [handle, setHandle] = useState<DropMenu | null>(null)
  const menu = useDropMenu(setHandle)
  useImperativeHandle(ref, () => ({ ...handle!, initData: (types) => setTypes([null, ...types]) }), [handle])
  const choose = (type: TradeTemplate | null) => {
    menu.close()
    searchClassify(type)
  }
  return (
    <DropPanel {...menu} height={200} fades>
      <ScrollView contentContainerStyle={styles.grid}>
        {types.map((type) => (
          <PressRow key={type?.id ?? 'all'} style={styles.cell} onPress={() => choose(type)}>
            {type ? <NetImage imageUrl={type.icon} style={styles.icon} /> : <Picture name="qbgn" width={28} />}
            <Text style={styles.name} numberOfLines={1}>
              {type?.name ?? '全部'}
            </Text>
          </PressRow>
        ))}
      </ScrollView>
    </DropPanel>
  )
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '20%', height: 85, alignItems: 'center', justifyContent: 'center', gap: 8, paddingHorizontal: 4 },
  icon: { width: 28, height: 28 },
  name: { fontSize: 12, lineHeight: 17, color: Color.rowText },
})
