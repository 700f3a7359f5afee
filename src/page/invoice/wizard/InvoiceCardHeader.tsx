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

export interface InvoiceCardHeaderProps {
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

/** The head of an invoice's card. */
export function InvoiceCardHeader({ index, billName, amount, arrow, ...more }: InvoiceCardHeaderProps & Arrow) {
  const { path, showImage, authenticity, combine, check = false, combineFunc } = more
  return (
    <View style={styles.head}>
      {combine && (
        <PressArea
          role="checkbox"
          aria-checked={check}
          aria-label={`选择第${index + 1}张`}
          hitSlop={10}
          onPress={() => combineFunc?.(!check)}
        >
          <Picture name={check ? 'ticked' : 'unticked'} width={18} />
        </PressArea>
      )}
      {path && !Tool.isEmptyString(path) && (
        <PressArea aria-label={`查看第${index + 1}张发票图片`} hitSlop={6} onPress={() => showImage?.()}>
          <PrivateImage resource={path} style={styles.picture} />
        </PressArea>
      )}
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

/** What belongs to one invoice, folded away under its head by a tap. Nothing in it is lost by that. */
export const InvoicePanel = ({ children, ...head }: InvoiceCardHeaderProps & { children: ReactNode }) => (
  <Collapsible expanded style={styles.panel} head={(arrow) => <InvoiceCardHeader {...head} arrow={arrow} />}>
    {children}
  </Collapsible>
)

const styles = StyleSheet.create({
  panel: { marginBottom: 8 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 46,
    paddingVertical: 6,
    paddingHorizontal: 15,
    backgroundColor: '#eef1fb',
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
