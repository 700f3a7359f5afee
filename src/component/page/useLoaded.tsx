import { useEffect, useState } from 'react'
import type { ReactNode } from 'react'
import { noNet } from '@/screen/loadPage'
import type { ListNotice } from '@/screen/loadPage'
import { isUnseen } from '@/screen/unseen'
import { useLatest } from '@/screen/useLatest'
import { refusalText } from '@/service/ApiReply'
import type { ApiReply } from '@/service/ApiReply'
import { ExceptionView } from './ExceptionView'
import { LoadingView } from './LoadingView'

interface Loading {
  /** When the reply holds nothing, or an empty list. */
  noData?: ListNotice
  /** A refusal is told like a lost connection: asking again may help. */
  retries?: boolean
  /** An empty list is an answer like any other. */
  mayBeEmpty?: boolean
}

interface Loaded<Data> {
  data: Data | null
  /** Loads again. */
  load(): void
  /** Loading, no data, failure: to be drawn last, over the content. */
  covers: ReactNode
}

const unreadable: ListNotice = { text: '系统出错，请重试', icon: 'no_net', reload: true }

/** The content of a page that loads one record when it opens. */
export function useLoaded<Data>(call: () => Promise<ApiReply<Data>>, how: Loading = {}): Loaded<NonNullable<Data>> {
  const [{ data, loading, notice }, setState] = useState<State<NonNullable<Data>>>(start)
  const latest = useLatest({ call, how })
  const [load] = useState(() => {
    let newest = 0
    return async () => {
      const { call, how } = latest.current
      let asked: ReturnType<typeof call>
      try {
        asked = call()
      } catch (fault) {
        // A page that does not even know what to ask for breaks as one that cannot be drawn.
        return setState(() => {
          throw fault
        })
      }
      const turn = ++newest
      const staysInSight = isUnseen()
      setState((shown) => (staysInSight && !shown.loading ? shown : { data: shown.data, loading: true, notice: null }))
      const outcome = await asked.then(
        ({ data }) =>
          isMissing(data) || (isEmpty(data) && !how.mayBeEmpty)
            ? { data: null, notice: { ...unreadable, ...how.noData } }
            : { data: data!, notice: null },
        (failure: unknown) => ({ notice: (!how.retries && refusal(failure)) || noNet(failure) }),
      )
      if (turn !== newest) return
      setState((shown) =>
        staysInSight && !shown.loading && !('data' in outcome) ? shown : { ...shown, ...outcome, loading: false },
      )
    }
  })
  useEffect(() => void load(), [load])

  const covers = (
    <>
      <LoadingView isVisible={loading} info="加载中..." />
      <ExceptionView
        showException={!!notice}
        exceptionInfo={notice?.text}
        exceptionIcon={notice?.icon}
        showReloadButton={notice?.reload}
        exceptionFunc={load}
      />
    </>
  )
  return { data, load, covers }
}

interface State<Data> {
  data: Data | null
  loading: boolean
  notice: ListNotice | null
}
const start = { data: null, loading: true, notice: null }

/** What the service says itself, as of a record that was deleted. Asking again would not help. */
const refusal = (failure: unknown): ListNotice | undefined => {
  const text = refusalText(failure)
  return text ? { text, icon: 'no_data' } : undefined
}

const isMissing = (data: unknown) => data === null || data === undefined || data === ''
const isEmpty = (data: unknown) => Array.isArray(data) && data.length === 0
