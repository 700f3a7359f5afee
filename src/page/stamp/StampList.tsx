/*
 * Draws seal requests as cards in a refreshable list and opens one on a tap. Two thin wrappers
 * feed the same list from different slices: the user's own requests from stampReducer and
 * everybody's from stampAllReducer, so that loading one leaves the other's rows alone. A tap
 * dispatches getStampDetail, which reads the request before it opens the page.
 */
import { StyleSheet, View } from 'react-native'
import { bold, medium } from '@/component/base/fonts'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { RefreshListView } from '@/component/list/RefreshListView'
import { useSliceList } from '@/screen/lists'
import type { RefreshListInput } from '@/screen/lists'
import type { Screen } from '@/screen/useScreen'
import { Color } from '@/service/Color'
import type { StampRow } from '@/service/endpoints/stampApi'
import { StatusTool } from '@/service/StatusTool'
import { Tool } from '@/service/Tool'
import { getAllStampApplyList, getStampApplyList, setAllStampApplyFooter, setStampApplyFooter } from './StampActions'
import { getStampDetail } from './StampDetailActions'

/**
 * The wrappers supply list themselves; everything else comes from the page that shows them.
 */
interface StampListProps {
  /**
   * Dispatch runs the read that a tap starts, and navigation is what that read uses to push the
   * page.
   */
  screen: Pick<Screen, 'navigation' | 'dispatch'>
  /**
   * Spread whole into RefreshListView, which calls renderItem for the rows.
   */
  list: RefreshListInput<StampRow>
  /** What the applicant is called. */
  applicant?: string
  /**
   * Called on a long press with the row and its position in this list. Without it onLongPress is
   * undefined, and a long press has no action of its own.
   */
  remove?: (row: StampRow, index: number) => void
}

/** Seal requests, newest first. */
const StampList = ({ screen, list, applicant = '申请人', remove }: StampListProps) => (
  <RefreshListView
    {...list}
    renderItem={(row, index) => (
      <PressArea
        style={styles.card}
        onPress={() => screen.dispatch(getStampDetail(row.id, screen))}
        onLongPress={remove && (() => remove(row, index))}
      >
        <Text style={styles.usage}>{row.usage}</Text>
        <View style={styles.line}>
          <Text style={styles.seals}>{row.stampTypeList?.join('、')}</Text>
          <Text style={[styles.state, { color: StatusTool.getApprovalStatusColor(row.status) }]}>
            {StatusTool.getApprovalStatusValue(row.status)}
          </Text>
        </View>
        <Fact name={applicant} value={row.creator} />
        <Fact name="需用日期" value={Tool.getDate(row.useTime, 'yyyy-MM-dd') || '-'} />
      </PressArea>
    )}
  />
)

/**
 * A label with its value on one line. An undefined value leaves the label standing alone, so the
 * needed day falls back to '-' before it gets here.
 */
const Fact = ({ name, value }: { name: string; value?: string }) => (
  <View style={styles.line}>
    <Text style={styles.label}>{name}</Text>
    <Text style={styles.value}>{value}</Text>
  </View>
)

/**
 * The props that a page passes on. Leaving out list keeps a page from setting it, as the wrapper
 * spreads its own list after them.
 */
type Lister = Omit<StampListProps, 'list'>

/** The user's own requests. */
export const MineStampApplyList = (props: Lister) => (
  <StampList {...props} {...useSliceList('stampReducer', { load: getStampApplyList, footer: setStampApplyFooter })} />
)

/** Everybody's requests. */
export const AllStampApplyList = (props: Lister) => (
  <StampList
    {...props}
    {...useSliceList('stampAllReducer', { load: getAllStampApplyList, footer: setAllStampApplyFooter })}
  />
)

/**
 * The texts on a line differ in size, such as 18 for the seals and 12 for the status, so they are
 * aligned on their baseline. With flex 1 the seals take the free width and push the status to the
 * right edge.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: 10,
    marginHorizontal: 15,
    padding: 15,
    gap: 6,
    borderRadius: 10,
    backgroundColor: 'white',
    boxShadow: '0 1px 6px rgba(40, 56, 120, 0.05)',
  },
  usage: { ...bold, fontSize: 28, lineHeight: 38, color: '#2D8CF0' },
  line: { flexDirection: 'row', alignItems: 'baseline', gap: 12 },
  seals: { ...medium, flex: 1, fontSize: 18, lineHeight: 25, color: Color.blackText },
  state: { fontSize: 12, lineHeight: 17 },
  label: { fontSize: 13, lineHeight: 18, color: Color.quietGray },
  value: { flex: 1, fontSize: 13, lineHeight: 18, color: Color.slateText },
})
