/*
 * The common frame of a message and a notice: it loads the news, then shows a line with source and
 * date above a body that the caller draws. Until there are data, only the page title and the
 * covers of useLoaded are drawn. The caller supplies the request, the source text and the body.
 */
import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Text } from '@/component/base/Text'
import { Page } from '@/component/page/Page'
import { useLoaded } from '@/component/page/useLoaded'
import type { ApiReply } from '@/service/ApiReply'
import { Color } from '@/service/Color'
import { Tool } from '@/service/Tool'

/**
 * The least the frame needs. `Data` may hold more, and `source` and `children` receive it with its
 * full type.
 */
interface News {
  title: string
  createTime: number
}

interface NewsPageProps<Data extends News> {
  /** Until the news are there. */
  title: string
  back?: () => void
  load: () => Promise<ApiReply<Data | null>>
  /** From whom it is, or what kind of news. */
  source: (news: Data) => string | undefined
  /** A grey band parts the text from the line over it, in place of a hairline. */
  banded?: boolean
  children: (news: Data) => ReactNode
}

/** One message or notice, whole. */
export function NewsPage<Data extends News>({ title, back, load, source, banded, children }: NewsPageProps<Data>) {
  const { data, covers } = useLoaded(load, { noData: { text: '没有相关数据', icon: 'no_data', reload: false } })
  // `||` also passes over an empty title, so the caller's title stands in for '' as well as for
  // data that are not there yet.
  return (
    <Page title={data?.title || title} back={back}>
      {data && (
        <ScrollView style={styles.page}>
          <View style={[styles.line, banded && styles.band]}>
            <Text style={styles.source}>{source(data)}</Text>
            <Text style={styles.small}>{Tool.getDate(data.createTime, 'yyyy-MM-dd')}</Text>
          </View>
          <View style={styles.body}>{children(data)}</View>
        </ScrollView>
      )}
      {covers}
    </Page>
  )
}

/**
 * `band` comes after `line` in the style array, so its 8 point border replaces the hairline.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 46,
    paddingHorizontal: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#dddddd',
  },
  band: { borderBottomWidth: 8, borderBottomColor: Color.paleGray },
  source: { flex: 1, fontSize: 14, color: Color.slateText },
  small: { fontSize: 13, color: Color.quietGray },
  body: { paddingVertical: 15, gap: 10 },
})
