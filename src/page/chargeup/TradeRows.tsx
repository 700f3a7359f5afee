import { TextInputRow } from '@/component/row/TextInputRow'

interface Trade {
  business: string
  segment: string
}

/** What kind of work or material a statement is about, and for which section. */
export const TradeRows = ({ business, segment, change }: Trade & { change: (patch: Partial<Trade>) => void }) => (
  <>
    <TextInputRow
      name="工种/主营"
      words
      placeHolder="请输入工种或主营产品"
      maxNum={50}
      defaultValue={business}
      onChangeText={(business) => change({ business })}
    />
    <TextInputRow
      name="标段"
      words
      placeHolder="请输入施工标段"
      maxNum={50}
      defaultValue={segment}
      onChangeText={(segment) => change({ segment })}
    />
  </>
)
