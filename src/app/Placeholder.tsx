import { useRoute } from '@react-navigation/native'
import { Page } from '@/component/page/Page'

/** Stands in for a page that is not built yet. */
export function Placeholder() {
  const { name } = useRoute()
  return <Page title={name} />
}
