/** The fields that can mark a home in a list as a partner hotel. */
interface NetworkMarks {
  isExpedia?: boolean
  expediaId?: string
  expediaPropertyId?: string
  externalInfo?: { source?: string }
}

/** Whether a home is marked as a partner hotel in a list. Some lists do not mark partner hotels. */
export const isListedInNetwork = ({ isExpedia, expediaId, expediaPropertyId, externalInfo }: NetworkMarks) =>
  Boolean(isExpedia || expediaId || expediaPropertyId) || externalInfo?.source === 'expedia'

/** Whether a home is a partner hotel, according to its own record. */
export const isOfNetwork = ({ expediaItemStatus }: { expediaItemStatus?: string }) => expediaItemStatus === 'online'

/** Returns the screen that shows the page of a home, with its parameters. */
export const propertyPage = <Params extends object>(isNetwork: boolean, params: Params) =>
  isNetwork
    ? ({ screen: 'expediaAccommodationDetailScreen', params } as const)
    : ({ screen: 'accommodationDetailScreen', params } as const)
