import type { ComponentType } from 'react'

import { lazySection } from '@/components/lazyScreen'

export interface ExploreSection {
  key: string
  Section: ComponentType
}

const section = (key: string, load: () => Promise<{ default: ComponentType }>): ExploreSection => ({
  key,
  Section: lazySection(load),
})

/** What stands under the search box, each loaded when its row is first drawn. */
export const exploreSectionList = [section('Handpicked', () => import('./sections/HandpickedCitiesSection'))]
