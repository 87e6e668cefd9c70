import { DocumentLink } from './DocumentLink'
import type { PdfView as Viewer } from './types'

const BrowserViewer: Viewer = ({ address, title, onLoad }) => (
  <iframe src={address} title={title} onLoad={onLoad} style={{ flex: 1, border: 0 }} />
)

export const PdfView = navigator.pdfViewerEnabled ? BrowserViewer : DocumentLink
