import type { ComponentType } from 'react'

interface PdfViewProps {
  address: string
  title: string
  onLoad: () => void
  /** Only called on phones. */
  onFail: () => void
}

/** Shows a document; where there is no viewer, it leads to the one of the system. */
export type PdfView = ComponentType<PdfViewProps>
