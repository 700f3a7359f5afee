/*
 * Loads the PDF reader on demand, opens the file at `source` and lays its pages out vertically,
 * each drawn by a PdfCanvas. `open` gives a loading task whose promise brings the document, and
 * the effect's cleanup destroys that task. ZoomPages reports places from 0 while `turned` counts
 * from 1, hence the added 1.
 */
import type { PDFDocumentProxy } from 'pdfjs-dist'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { PageLoading } from '@/component/page/PageLoading'
import { log } from '@/service/log'
import { PdfCanvas } from './PdfCanvas'
import type { PdfPagesProps } from './PdfPageView'
import { ZoomPages } from './ZoomPages'

/** The reader is large: it comes with the first file. */
async function open(url: string) {
  const { getDocument, GlobalWorkerOptions } = await import('pdfjs-dist/legacy/build/pdf.mjs')
  GlobalWorkerOptions.workerSrc = '/pdf/pdf.worker.min.mjs'
  return getDocument({
    url,
    // For files that do not bring their own Chinese letters, and for rare kinds of pictures.
    cMapUrl: '/pdf/cmaps/',
    standardFontDataUrl: '/pdf/standard_fonts/',
    wasmUrl: '/pdf/wasm/',
    iccUrl: '/pdf/iccs/',
  })
}

/** Browser half: see the phone's. */
export function PdfPages({ source, turned }: PdfPagesProps) {
  // Undefined while the first file loads, null once loading has failed: the spinner then goes and
  // the view stays empty.
  const [file, setFile] = useState<PDFDocumentProxy | null>()
  useEffect(() => {
    let wanted = true
    const opening = open(source)
    opening
      .then((task) => task.promise)
      .then(setFile)
      .catch((failure: unknown) => {
        if (!wanted) return
        log('PDF加载失败: ', failure)
        setFile(null)
      })
    return () => {
      // Set before `destroy`, so that a load broken off by it is neither logged nor stored as a
      // failure.
      wanted = false
      // Goes through `opening` because the reader itself may still be on its way when the view
      // goes.
      void opening.then((task) => task.destroy()).catch(() => {})
    }
  }, [source])

  return (
    <View style={styles.pages}>
      {file === undefined && <PageLoading />}
      {file && (
        <ZoomPages
          vertical
          pages={Array.from({ length: file.numPages }, (_, index) => index + 1)}
          draw={(number, size) => <PdfCanvas file={file} number={number} size={size} />}
          turned={(index) => turned(index + 1, file.numPages)}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  pages: { flex: 1, backgroundColor: '#eceef3' },
})
