export const PROVIDERS = [
  { value: 'all', text: 'common.showAll' },
  { value: 'rpm', text: 'providers.rpm' },
  { value: 'rtr', text: 'providers.rtr' },
] as const

export const SELL_TYPES = [
  { value: 'all', text: 'common.showAll' },
  { value: 'Full Furnished', text: 'sellTypes.Full Furnished' },
  { value: 'Unfurnished', text: 'sellTypes.Unfurnished' },
] as const
