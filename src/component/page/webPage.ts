import type { StyleProp, ViewStyle } from 'react-native'

/** A web address, plain or as a record, or the HTML text of a page that is at hand. */
export type PageSource = string | { uri: string } | { html: string }

export interface WebFrameProps {
  /** What screen readers call it. */
  title: string
  source?: PageSource
  /** For files that somebody uploaded: their scripts do not run. */
  untrusted?: boolean
  style?: StyleProp<ViewStyle>
}

/** Only pages of the web are opened: an address such as "javascript:…" would act inside the app. */
export function webAddress(source: string | { uri: string }, base?: string): string | undefined {
  const address = typeof source === 'string' ? source : source.uri
  const parsed = URL.canParse(address, base) ? new URL(address, base) : undefined
  return parsed && /^https?:$/.test(parsed.protocol) ? parsed.href : undefined
}
