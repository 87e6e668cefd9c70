import type { ComponentProps } from 'react'

import { Divider } from '@/components/Divider'
import { Colors } from '@/components/looks/StyleConstants'
import { useTexts } from '@/core/texts/i18n'
import { CheckInInformation } from '@/stays/shared/hotel/CheckInInformation'
import { HotelText } from '@/stays/shared/hotel/HotelText'

import { Section } from './Section'

interface DescriptionProps extends ComponentProps<typeof CheckInInformation> {
  description: string
}

/** The hotel's description, followed by its check-in instructions. */
export function Description({ description, details }: DescriptionProps) {
  const t = useTexts()
  return (
    <>
      {description !== '' && (
        <Section title={t('expedia.description')}>
          <HotelText html={description} />
        </Section>
      )}
      <Divider size="small" color={Colors.lightergray} />
      <CheckInInformation details={details} />
    </>
  )
}
