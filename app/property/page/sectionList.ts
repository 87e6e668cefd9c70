import type { PlainTextKey } from '@/core/texts/i18n'

interface SectionEntry<Name> {
  name: Name
  /** The tab that scrolls to the section, and the event that is logged when it is pressed. */
  tab?: { title: PlainTextKey; event: string }
}

const listSections = <Name extends string>(sections: SectionEntry<Name>[]) => sections

/** The sections of a home's page, from top to bottom. */
export const sectionList = listSections([
  { name: 'detail', tab: { title: 'propPage.tabs.detail', event: 'click_details_tab' } },
  { name: 'location', tab: { title: 'propPage.tabs.location', event: 'click_location_tab' } },
  { name: 'premium' },
  { name: 'facilities', tab: { title: 'propPage.tabs.facilities', event: 'click_facilities_tab' } },
  { name: 'reviews', tab: { title: 'propPage.tabs.reviews', event: 'click_reviews_tab' } },
  { name: 'guestMedia' },
  { name: 'info', tab: { title: 'propPage.tabs.info', event: 'click_info_tab' } },
  { name: 'nearbyHomes' },
  { name: 'nearbyBuildings' },
])

export type SectionName = (typeof sectionList)[number]['name']
