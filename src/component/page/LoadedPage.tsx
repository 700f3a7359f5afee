import type { ReactNode } from 'react'
import type { ApiReply } from '@/service/ApiReply'
import { Page } from './Page'
import { useLoaded } from './useLoaded'

interface LoadedPageProps<Data> {
  /** It may stand in the record. */
  title: string | ((record: NonNullable<Data>) => string | undefined)
  load: () => Promise<ApiReply<Data>>
  children: (record: NonNullable<Data>) => ReactNode
}

/** A page that loads one record and shows it. When there is none, loading it again is not offered. */
export function LoadedPage<Data>({ title, load, children }: LoadedPageProps<Data>) {
  const { data, covers } = useLoaded(load, { noData: { reload: false } })
  return (
    <Page title={typeof title === 'string' ? title : data && title(data)}>
      {data && children(data)}
      {covers}
    </Page>
  )
}
