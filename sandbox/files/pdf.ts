/** A document of one page with one line of text. */
export function pdfSaying(text: string): Buffer {
  const line = text.replace(/[^ -~]/g, '?').replace(/[\\()]/g, '\\$&')
  const content = `BT /F 18 Tf 60 760 Td (${line}) Tj ET`
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F 5 0 R >> >> >>',
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ].map((object, index) => `${index + 1} 0 obj\n${object}\nendobj\n`)

  const header = '%PDF-1.4\n'
  const startOf = (index: number) => objects.slice(0, index).join('').length + header.length
  const index = objects.map((_, index) => `${String(startOf(index)).padStart(10, '0')} 00000 n \n`)
  const count = objects.length + 1
  return Buffer.from(
    `${header}${objects.join('')}xref\n0 ${count}\n0000000000 65535 f \n${index.join('')}` +
      `trailer\n<< /Size ${count} /Root 1 0 R >>\nstartxref\n${startOf(objects.length)}\n%%EOF\n`,
  )
}
