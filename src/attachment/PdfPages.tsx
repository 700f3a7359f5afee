/*
 * Hands the address to the native PDF view, which keeps a cached copy, turns page by page and
 * reports each turn straight to `turned`; a failed load is only logged.
 */
import { StyleSheet } from 'react-native'
import Pdf from 'react-native-pdf'
import { log } from '@/service/log'
import type { PdfPagesProps } from './PdfPageView'

export const PdfPages = ({ source, turned }: PdfPagesProps) => (
  <Pdf
    source={{ uri: source, cache: true }}
    // Left out, any certificate would do.
    trustAllCerts={false}
    fitPolicy={0}
    spacing={10}
    enablePaging
    onPageChanged={turned}
    onError={(failure) => log('PDF加载失败: ', failure)}
    style={styles.pages}
  />
)

const styles = StyleSheet.create({
  pages: { flex: 1, backgroundColor: '#eceef3' },
})
