import type { ComponentType } from 'react'

interface PdfViewProps {
  address: string
  title: string
  onLoad: () => void
  /** Only called on phones. */
  onFail: () => void
}

/** Shows a PDF document, or a button that opens it outside where the app cannot show it. */
export type PdfView = ComponentType<PdfViewProps>
