/*
 * Draws one page of an open PDF onto a browser canvas, fitted whole into `size` and centred. An
 * effect fetches the page, sizes the canvas and starts the render. It runs again when the file,
 * the page or the size changes, after its cleanup has stopped the run before.
 */
import type { PDFDocumentProxy, RenderTask } from 'pdfjs-dist'
import { useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { log } from '@/service/log'
import type { Size } from './ZoomPages'

/** How much finer than the window a page is drawn, to stay sharp when it is enlarged. */
const fineness = 3

interface PdfCanvasProps {
  file: PDFDocumentProxy
  /** The page, counted from 1. */
  number: number
  size: Size
}

/** One page of a PDF file, in the browser. */
export function PdfCanvas({ file, number, size }: PdfCanvasProps) {
  const { width, height } = size
  const canvas = useRef<HTMLCanvasElement>(null)
  useEffect(() => {
    let task: RenderTask | undefined
    let wanted = true
    const draw = async () => {
      const page = await file.getPage(number)
      if (!wanted || !canvas.current) return
      const paper = page.getViewport({ scale: 1 })
      // The smaller ratio keeps the whole page in sight: a 600 by 800 page in a 300 by 800 box
      // gets 0.5, so the bitmap is 900 by 1200, shown 300 px wide.
      const scale = Math.min(width / paper.width, height / paper.height)
      const viewport = page.getViewport({ scale: scale * fineness })
      Object.assign(canvas.current, { width: viewport.width, height: viewport.height })
      canvas.current.style.width = `${paper.width * scale}px`
      task = page.render({ canvas: canvas.current, viewport })
      await task.promise
    }
    // `cancel` makes the render promise reject; `wanted` is false by then, so that is not logged.
    draw().catch((failure: unknown) => {
      if (wanted) log('PDF页面绘制失败: ', failure)
    })
    return () => {
      wanted = false
      task?.cancel()
    }
  }, [file, number, width, height])
  return (
    <View style={[styles.page, size]}>
      <canvas ref={canvas} />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center' },
})
