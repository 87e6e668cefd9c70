interface Kind {
  isExpedia?: boolean
  expediaId?: string
  expediaPropertyId?: string
  externalInfo?: { source?: string }
}

/** Whether a home is let by the hotel network, as far as a list says it. Only the home's own record is sure to know. */
export const isListedInNetwork = ({ isExpedia, expediaId, expediaPropertyId, externalInfo }: Kind) =>
  Boolean(isExpedia || expediaId || expediaPropertyId) || externalInfo?.source === 'expedia'

export const isOfNetwork = ({ expediaItemStatus }: { expediaItemStatus?: string }) => expediaItemStatus === 'online'

/** The screen that shows such a home, with its parameters. Both kinds take the same ones. */
export const propertyPage = <Params extends object>(isNetwork: boolean, params: Params) =>
  isNetwork
    ? ({ screen: 'expediaAccommodationDetailScreen', params } as const)
    : ({ screen: 'accommodationDetailScreen', params } as const)
