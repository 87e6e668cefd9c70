/** Fields of a record that are sent as null or left out, as a real backend sometimes does. */
export type Gaps = Record<string, null | undefined>
