export interface PdfPage {
  title: string
  /** The rows of a table, such as `['Guest', 'Budi Santoso']`. */
  facts?: [name: string, value: string][]
  paragraphs: string[]
  signers?: [role: string, name: string][]
}

/** The size of A4 paper, in points. */
const [WIDTH, HEIGHT] = [595, 842]
const MARGIN = 60
const LINE = 16
const LETTERS_A_LINE = 88

const RED = '0.88 0.28 0.28'
const BLACK = '0 0 0'
const GREY = '0.45 0.45 0.45'
const WHITE = '1 1 1'

/** Returns a PDF with a single page and the name "Rumora" at the top. */
export function pdfOf({ title, facts = [], paragraphs, signers = [] }: PdfPage): Buffer {
  const content = [
    `${RED} rg 0 ${HEIGHT - 56} ${WIDTH} 56 re f`,
    textAt('Rumora', MARGIN, HEIGHT - 35, { size: 18, colour: WHITE, isBold: true }),
    textAt(title, MARGIN, HEIGHT - 100, { size: 18, isBold: true }),
  ]
  let y = HEIGHT - 115
  for (const [name, value] of facts) {
    y -= LINE + 3
    content.push(textAt(name, MARGIN, y, { colour: GREY }), textAt(value, MARGIN + 150, y))
  }
  for (const paragraph of paragraphs) {
    y -= 10
    for (const line of linesOf(paragraph)) content.push(textAt(line, MARGIN, (y -= LINE)))
  }
  signers.forEach(([role, name], index) => {
    const x = MARGIN + index * 260
    content.push(
      textAt(role, x, y - 60, { colour: GREY }),
      `0.6 w ${x} ${y - 130} m ${x + 200} ${y - 130} l S`,
      textAt(name, x, y - 146),
    )
  })
  return fileWith(content.join('\n'))
}

function textAt(text: string, x: number, y: number, { size = 11, colour = BLACK, isBold = false } = {}) {
  const letters = text.replace(/[^ -~]/g, '?').replace(/[\\()]/g, '\\$&')
  return `${colour} rg BT /${isBold ? 'B' : 'F'} ${size} Tf ${x} ${y} Td (${letters}) Tj ET`
}

const linesOf = (text: string) =>
  text.match(new RegExp(`.{1,${LETTERS_A_LINE}}(?= |$)`, 'g'))?.map(line => line.trim()) ?? []

function fileWith(content: string) {
  const font = (name: string) => `<< /Type /Font /Subtype /Type1 /BaseFont /${name} >>`
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${WIDTH} ${HEIGHT}] /Contents 4 0 R /Resources << /Font << /F 5 0 R /B 6 0 R >> >> >>`,
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    font('Helvetica'),
    font('Helvetica-Bold'),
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
