/** The members by which different lists mark a network home. */
interface NetworkMarks {
  isExpedia?: boolean
  expediaId?: string
  expediaPropertyId?: string
  externalInfo?: { source?: string }
}

/** Whether an entry of a list is a network home. Some lists do not mark them all; the record of the home does. */
export const isListedInNetwork = ({ isExpedia, expediaId, expediaPropertyId, externalInfo }: NetworkMarks) =>
  Boolean(isExpedia || expediaId || expediaPropertyId) || externalInfo?.source === 'expedia'

/** Whether the record of a home says that it is a network home. */
export const isOfNetwork = ({ expediaItemStatus }: { expediaItemStatus?: string }) => expediaItemStatus === 'online'

/** The screen for the page of a home, with its parameters, which are the same for both screens. */
export const propertyPage = <Params extends object>(isNetwork: boolean, params: Params) =>
  isNetwork
    ? ({ screen: 'expediaAccommodationDetailScreen', params } as const)
    : ({ screen: 'accommodationDetailScreen', params } as const)
