/** Fields that replies about a record send as null or leave out, as a real backend does. */
export type Gaps = Record<string, null | undefined>
