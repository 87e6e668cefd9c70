import { backendText, type BackendText } from '@/core/texts/backendText'
import { useLocale, useTexts } from '@/core/texts/i18n'
import { SeeAllFacilities } from '@/stays/shared/hotel/SeeAllFacilities'
import { TickedNames } from '@/stays/shared/hotel/TickedNames'

import { Section } from './Section'

/** How many facilities are shown above the "See All" link. */
const SHOWN_FACILITIES = 6

export function PropFacilities({ allFacilities = [] }: { allFacilities?: { name?: BackendText }[] }) {
  const t = useTexts()
  const locale = useLocale()
  return (
    <Section title={t('expedia.propFacilities')}>
      <TickedNames names={allFacilities.slice(0, SHOWN_FACILITIES).map(({ name }) => backendText(name, locale))} />
      {allFacilities.length > SHOWN_FACILITIES && <SeeAllFacilities facilities={allFacilities} />}
    </Section>
  )
}
