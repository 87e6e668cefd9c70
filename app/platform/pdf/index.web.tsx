import { DocumentLink } from './DocumentLink'
import type { PdfView as Viewer } from './types'

const BrowserViewer: Viewer = ({ url, title, onLoad }) => (
  <iframe src={url} title={title} onLoad={onLoad} style={{ flex: 1, border: 0 }} />
)

export const PdfView = navigator.pdfViewerEnabled ? BrowserViewer : DocumentLink
