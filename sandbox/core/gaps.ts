/** What nobody has filled in: members that the replies about a record carry as null, or not at all. */
export type Gaps = Record<string, null | undefined>
