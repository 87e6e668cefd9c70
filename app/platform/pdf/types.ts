import type { ComponentType } from 'react'

interface PdfViewProps {
  url: string
  title: string
  onLoad: () => void
  /** Only called on iOS. */
  onFail: () => void
}

/** Shows a PDF document, or a button that opens it in another app if the device cannot display PDF documents. */
export type PdfView = ComponentType<PdfViewProps>
