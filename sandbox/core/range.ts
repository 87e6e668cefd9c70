import { Answer } from './route'

/**
 * Returns the part of a file that the `range` header requests. Some browsers only play videos that they can load in
 * parts.
 */
export function partOf(answer: Answer, range?: string): Answer {
  const { body, headers, status } = answer
  if (!(body instanceof Buffer) || status !== 200) return answer
  const whole = { ...headers, 'accept-ranges': 'bytes' }
  const [, from = '', to = ''] = /^bytes=(\d*)-(\d*)$/.exec(range ?? '') ?? []
  if (!from && !to) return new Answer(body, whole)

  const start = from ? Number(from) : Math.max(0, body.length - Number(to))
  const end = from && to ? Math.min(Number(to), body.length - 1) : body.length - 1
  if (start > end) return new Answer('', { 'content-range': `bytes */${body.length}` }, 416)
  return new Answer(
    body.subarray(start, end + 1),
    { ...whole, 'content-range': `bytes ${start}-${end}/${body.length}` },
    206,
  )
}
