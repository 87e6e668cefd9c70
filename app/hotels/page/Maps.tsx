import type { ComponentProps } from 'react'

import { RumoraText } from '@/components/RumoraText'

import { ExpediaStaticMaps } from './ExpediaStaticMaps'
import { Section } from './Section'

/** Where the hotel stands. */
export const Maps = ({ address, ...place }: ComponentProps<typeof ExpediaStaticMaps> & { address?: string }) => (
  <Section>
    <ExpediaStaticMaps {...place} />
    <RumoraText selectable>{address}</RumoraText>
  </Section>
)
