/*
 * Draws one line of a ranking: place, name, amount and, where it can be opened, an arrow. RankRow
 * leaves the place to PlaceMark, which can also be used alone. A missing amount is shown as zero.
 */
import { StyleSheet, View } from 'react-native'
import { Picture as Arrow } from '@/assets/common'
import { Picture } from '@/assets/report'
import { FitText } from '@/component/base/FitText'
import { bold } from '@/component/base/fonts'
import { PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'
import { toThousands } from '@/service/money'

const medals = ['pay_first', 'pay_second', 'pay_third'] as const

/** The first three places have a medal, the others their number. */
export function PlaceMark({ index }: { index: number }) {
  // Places count from 0, so index 2 still finds a medal, while index 3 finds undefined and gets a
  // disc with the number 4.
  const medal = medals[index]
  if (medal) return <Picture name={medal} width={24} />
  return (
    <View style={styles.disc}>
      <Text style={styles.place}>{index + 1}</Text>
    </View>
  )
}

/**
 * index is compared with undefined and not tested for truth, because 0 is the first place and must
 * keep its medal.
 */
interface RankRowProps {
  /** Its place, from 0; a row of an unnumbered list has none. */
  index?: number
  name: string | undefined
  amount: number | undefined
  /** Left out, the row opens nothing and has no arrow. */
  open?: () => void
}

/** One place of a ranking by amount. */
export const RankRow = ({ index, name, amount, open }: RankRowProps) => (
  <PressRow style={styles.row} onPress={open}>
    {index !== undefined && <PlaceMark index={index} />}
    <Text style={styles.name} numberOfLines={1}>
      {name}
    </Text>
    <FitText style={styles.amount} room={150}>
      {toThousands(amount ?? 0)}
    </FitText>
    <View style={styles.arrow}>{open && <Arrow name="right_arrow" width={7} height={12} />}</View>
  </PressRow>
)

/**
 * The disc is 22 wide with a margin of 1 on each side, which makes the 24 of a medal, so names
 * line up below each other. The arrow's box keeps its width of 7 when empty, so amounts end at the
 * same edge with or without an arrow.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 50,
    paddingHorizontal: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#eceef3',
    backgroundColor: 'white',
  },
  disc: {
    width: 22,
    height: 22,
    marginHorizontal: 1,
    borderRadius: 11,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#eaeaea',
  },
  place: { fontSize: 12, lineHeight: 17, color: Color.slateText },
  name: { flex: 1, fontSize: 15, lineHeight: 21, color: Color.rowText },
  amount: { ...bold, fontSize: 16, lineHeight: 22, textAlign: 'right', color: Color.themeColor },
  arrow: { width: 7 },
})
