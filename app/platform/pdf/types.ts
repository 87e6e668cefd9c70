import type { ComponentType } from 'react'

interface PdfViewProps {
  url: string
  title: string
  onLoad: () => void
  /** Only called on iOS. */
  onFail: () => void
}

/** Shows a PDF document. If the platform cannot do that, shows a button that opens it in another app. */
export type PdfView = ComponentType<PdfViewProps>
