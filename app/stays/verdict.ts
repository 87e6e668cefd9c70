import type { Reply } from '@/core/httpClient'
import type { Envelope } from '@/core/result'

/** How deposits and repairs are answered: `success` stands in place of the status. */
export interface Verdict<Data> extends Omit<Envelope<Data>, 'status'> {
  success?: boolean
}

/** The same answer in the form of all others. */
export const withStatus = <Data>({ data, ...reply }: Reply<Verdict<Data>>): Reply<Envelope<Data>> => ({
  ...reply,
  data: data && { ...data, status: data.success ? 'success' : 'failed' },
})
