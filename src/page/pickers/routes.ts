import type { PageSource } from '@/component/webPage'

export interface PickerRoutes {
  NavWebView: { title?: string; url?: PageSource } | undefined
  TestComponent: undefined
}
