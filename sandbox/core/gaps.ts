/** Fields of a record that are sent as null or left out, as the real backends sometimes do. */
export type Gaps = Record<string, null | undefined>
