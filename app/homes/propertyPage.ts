/** The fields that mark a network home, which a partner hotel lets. They differ from list to list. */
interface NetworkMarks {
  isExpedia?: boolean
  expediaId?: string
  expediaPropertyId?: string
  externalInfo?: { source?: string }
}

/** Whether a list marks the home as a network home. Some lists lack this mark, but the record of the home has it. */
export const isListedInNetwork = ({ isExpedia, expediaId, expediaPropertyId, externalInfo }: NetworkMarks) =>
  Boolean(isExpedia || expediaId || expediaPropertyId) || externalInfo?.source === 'expedia'

/** Whether a home is a network home, according to its own record. */
export const isOfNetwork = ({ expediaItemStatus }: { expediaItemStatus?: string }) => expediaItemStatus === 'online'

/** Returns the screen that shows the page of a home, with its parameters. */
export const propertyPage = <Params extends object>(isNetwork: boolean, params: Params) =>
  isNetwork
    ? ({ screen: 'expediaAccommodationDetailScreen', params } as const)
    : ({ screen: 'accommodationDetailScreen', params } as const)
