import type { PDFDocumentProxy } from 'pdfjs-dist'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { PageLoading } from '@/component/PageLoading'
import { log } from '@/service/log'
import { PdfCanvas } from './PdfCanvas'
import type { PdfPagesProps } from './PdfPageView'

/** The reader and the gallery are large: they come with the first file. */
async function loadReader() {
  const [{ ZoomPages }, pdf] = await Promise.all([import('./ZoomPages'), import('pdfjs-dist/legacy/build/pdf.mjs')])
  pdf.GlobalWorkerOptions.workerSrc = '/pdf/pdf.worker.min.mjs'
  const open = (url: string) =>
    pdf.getDocument({
      url,
      // For files that do not bring their own Chinese letters, and for rare kinds of pictures.
      cMapUrl: '/pdf/cmaps/',
      standardFontDataUrl: '/pdf/standard_fonts/',
      wasmUrl: '/pdf/wasm/',
      iccUrl: '/pdf/iccs/',
    })
  return { ZoomPages, open }
}
type Reader = Awaited<ReturnType<typeof loadReader>>

/** Browser half: see the phone's. */
export function PdfPages({ source, turned }: PdfPagesProps) {
  const [shown, setShown] = useState<{ ZoomPages: Reader['ZoomPages']; file: PDFDocumentProxy }>()
  useEffect(() => {
    let task: ReturnType<Reader['open']> | undefined
    let wanted = true
    const load = async () => {
      const { ZoomPages, open } = await loadReader()
      if (!wanted) return
      task = open(source)
      setShown({ ZoomPages, file: await task.promise })
    }
    load().catch((failure: unknown) => log('PDF加载失败: ', failure))
    return () => {
      wanted = false
      void task?.destroy()
    }
  }, [source])

  return (
    <View style={styles.pages}>
      {shown ? (
        <shown.ZoomPages
          vertical
          pages={Array.from({ length: shown.file.numPages }, (_, index) => index + 1)}
          draw={(number, size) => <PdfCanvas file={shown.file} number={number} size={size} />}
          turned={(index) => turned(index + 1, shown.file.numPages)}
        />
      ) : (
        <PageLoading />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  pages: { flex: 1, backgroundColor: '#eceef3' },
})
