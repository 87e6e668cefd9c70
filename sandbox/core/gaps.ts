/** Unknown facts about a record: */
export type Gaps = Record<string, null | undefined>
