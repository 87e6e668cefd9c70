/** Fields that are sent as null or left out, as in some records of the real backends. */
export type Gaps = Record<string, null | undefined>
