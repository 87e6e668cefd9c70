import type { ComponentProps } from 'react'

import { RumoraText } from '@/components/RumoraText'

import { ExpediaStaticMaps } from './ExpediaStaticMaps'
import { Section } from './Section'

/** The hotel's address below a map image. */
export const Maps = ({ address, ...place }: ComponentProps<typeof ExpediaStaticMaps> & { address?: string }) => (
  <Section>
    <ExpediaStaticMaps {...place} />
    <RumoraText selectable>{address}</RumoraText>
  </Section>
)
