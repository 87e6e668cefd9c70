import type { IconName } from '@/components/Icon'
import type { PlainTextKey } from '@/core/texts/i18n'

interface ServiceDescription {
  /** The backend's name for the service. */
  taskType: string
  /** The text on the tab of the service. */
  tab: PlainTextKey
  icon: IconName
  /** The name of its visits. Missing for a service without visits. */
  visit?: PlainTextKey
}

/** The services that guests can order during a stay, in the order of their tabs. */
export const inStayServices = {
  cleaning: {
    taskType: 'cleaning',
    tab: 'addOn.cleaning.name',
    icon: 'sparkles-outline',
    visit: 'addOn.cleaning.name',
  },
  tungau: { taskType: 'tungau treatment', tab: 'addOn.mites.name', icon: 'bug-outline', visit: 'addOn.mites.title' },
  ac: { taskType: 'cleaning ac', tab: 'serviceAC.tab', icon: 'snow-outline', visit: 'serviceAC.name' },
  internet: { taskType: 'pengantaran modem rental (add on)', tab: 'addOn.internet.title', icon: 'wifi-outline' },
} satisfies Record<string, ServiceDescription>

export type InStayServiceName = keyof typeof inStayServices

/** Finds a service by the backend's name for it. */
export const serviceOfType = (taskType?: string): ServiceDescription | undefined =>
  Object.values<ServiceDescription>(inStayServices).find(service => service.taskType === taskType)
