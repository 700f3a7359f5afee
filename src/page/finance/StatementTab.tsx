import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { bold } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { useLoaded } from '@/component/page/useLoaded'
import type { ListNotice } from '@/screen/loadPage'
import type { ApiReply, Id } from '@/service/ApiReply'
import { Color } from '@/service/Color'
import type { StatementSheet } from '@/service/endpoints/homeApi'
import { toThousands } from '@/service/money'

interface StatementTabProps {
  load: () => Promise<ApiReply<StatementSheet | null>>
  /** What is told when there are no lines. Without it they count as a failure. */
  empty?: ListNotice
  /** Stands for the amount that a line of the second level lacks. */
  noAmount?: string
}

/** A statement line by line, as the service lays it out: its groups and what belongs to them. */
export function StatementTab({ load, empty, noAmount = '--' }: StatementTabProps) {
  const [hasFailed, setFailed] = useState(false)
  const read = () =>
    load().then(
      (reply) => ({ ...reply, data: reply.data?.rows?.length ? reply.data : null }),
      (failure: unknown) => {
        setFailed(true)
        throw failure
      },
    )
  const { data, covers } = useLoaded(read, { retries: true, noData: empty && { reload: hasFailed, ...empty } })
  const amountOf = (id: Id) => {
    const amount = data?.rowAmount?.[id]
    return amount && toThousands(amount.final)
  }
  return (
    <View style={styles.tab}>
      <ScrollView tabIndex={0} showsVerticalScrollIndicator={false}>
        {data?.rows?.map(({ id, title, children }) => (
          <View key={id}>
            <Line title={title} amount={amountOf(id)} isGroup />
            {children?.map((line) => (
              <Line key={line.id} title={line.title} amount={amountOf(line.id) ?? noAmount} />
            ))}
          </View>
        ))}
      </ScrollView>
      {covers}
    </View>
  )
}

/** The amount takes the room that it needs, and the title the rest. */
const Line = ({ title, amount, isGroup = false }: { title: string; amount?: string; isGroup?: boolean }) => (
  <View style={[styles.line, isGroup && styles.group]}>
    <Text style={[styles.title, isGroup && styles.bold]}>{title}</Text>
    <Text style={[styles.amount, isGroup && styles.bold]}>{amount}</Text>
  </View>
)

const styles = StyleSheet.create({
  tab: { flex: 1 },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    minHeight: 46,
    paddingVertical: 10,
    paddingLeft: 32,
    paddingRight: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Color.line,
    backgroundColor: 'white',
  },
  group: { paddingLeft: 15, backgroundColor: '#f2f4fa' },
  title: { flex: 1, fontSize: 14, lineHeight: 20, color: Color.slateText },
  amount: { fontSize: 14, lineHeight: 20, textAlign: 'right', color: Color.blackText },
  bold: { ...bold, color: Color.blackText },
})
