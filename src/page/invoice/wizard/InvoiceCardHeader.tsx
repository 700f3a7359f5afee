import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/common'
import { PrivateImage } from '@/attachment/PrivateImage'
import { bold } from '@/component/base/fonts'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { Collapsible } from '@/component/fold/Collapsible'
import { Color } from '@/service/Color'
import { toThousands } from '@/service/money'
import type { Amount } from '@/service/money'
import { Tool } from '@/service/Tool'

interface InvoiceCardHeaderProps {
  /** Its place in the list, from 0. */
  index: number
  billName?: string
  amount?: Amount
  /** The storage key of the invoice's picture. */
  path?: string | null
  showImage?: () => void
  /** What the authenticity check said, once it has spoken. */
  authenticity?: boolean | null
  /** Offers a box to tick. */
  combine?: boolean
  check?: boolean
  combineFunc?: (ticked: boolean) => void
}

/** The head of an invoice's card; a tap on it folds the card. */
function InvoiceCardHeader({ index, billName, amount, authenticity, arrow }: InvoiceCardHeaderProps & Arrow) {
  return (
    <View style={styles.head}>
      <Text style={styles.place}>{index + 1}</Text>
      <Text style={styles.name} numberOfLines={1}>
        {billName}
      </Text>
      {typeof authenticity === 'boolean' && (
        <Text style={[styles.tag, !authenticity && styles.false]}>{authenticity ? '真票' : '假票'}</Text>
      )}
      <Text style={styles.amount}>{Number(amount) ? `${toThousands(amount)}元` : ''}</Text>
      {arrow}
    </View>
  )
}
interface Arrow {
  arrow: ReactNode
}

/** What stands in front of the head: the box to tick, and the picture, which opens. */
function InvoiceCardButtons({ index, path, showImage, combine, check = false, combineFunc }: InvoiceCardHeaderProps) {
  return (
    <View style={styles.buttons}>
      {combine && (
        <PressArea
          role="checkbox"
          aria-checked={check}
          aria-label={`选择第${index + 1}张`}
          hitSlop={10}
          style={styles.button}
          onPress={() => combineFunc?.(!check)}
        >
          <Picture name={check ? 'ticked' : 'unticked'} width={18} />
        </PressArea>
      )}
      {path && !Tool.isEmptyString(path) && (
        <PressArea
          aria-label={`查看第${index + 1}张发票图片`}
          hitSlop={6}
          style={styles.button}
          onPress={() => showImage?.()}
        >
          <PrivateImage resource={path} style={styles.picture} />
        </PressArea>
      )}
    </View>
  )
}

/** What belongs to one invoice, folded away under its head by a tap. Nothing in it is lost by that. */
export const InvoicePanel = ({ children, ...head }: InvoiceCardHeaderProps & { children: ReactNode }) => (
  <Collapsible
    expanded
    style={styles.panel}
    before={<InvoiceCardButtons {...head} />}
    head={(arrow) => <InvoiceCardHeader {...head} arrow={arrow} />}
  >
    {children}
  </Collapsible>
)

const headColor = '#eef1fb'

const styles = StyleSheet.create({
  panel: { marginBottom: 8 },
  buttons: { flexDirection: 'row', alignItems: 'center', paddingLeft: 7, backgroundColor: headColor },
  button: { marginLeft: 8 },
  head: {
    flexDirection: 'row',
    flexGrow: 1,
    alignItems: 'center',
    gap: 8,
    minHeight: 46,
    paddingVertical: 6,
    paddingLeft: 8,
    paddingRight: 15,
    backgroundColor: headColor,
  },
  picture: { width: 40, height: 30, borderRadius: 3 },
  place: { ...bold, fontSize: 15, color: Color.themeColor },
  name: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: Color.grayText },
  tag: {
    paddingHorizontal: 5,
    borderRadius: 3,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 17,
    color: 'white',
    backgroundColor: Color.themeColor,
  },
  false: { backgroundColor: Color.red },
  amount: { ...bold, flexGrow: 1, fontSize: 14, lineHeight: 20, textAlign: 'right', color: Color.rowText },
})
