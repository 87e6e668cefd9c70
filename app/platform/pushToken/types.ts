/** What the push service calls this install. Fails when it has no name for it. */
export type GetPushToken = () => Promise<string>
