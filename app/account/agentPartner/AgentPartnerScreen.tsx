import { useRef } from 'react'

import { RumoraNavigationButton } from '@/components/buttons/RumoraNavigationButton'
import { brandPage, sitePage } from '@/core/links/urls'
import { NavigationService } from '@/core/navigation'
import { useTexts } from '@/core/texts/i18n'

import { SitePage } from '../legal/SitePage'

const url = new URL(brandPage('agent-partner', sitePage(''))).href

/** Shows the website's page about the partner programme. A press on any of its links opens the home tab. */
export default function AgentPartnerScreen() {
  const t = useTexts()
  const hasLeft = useRef(false)

  function leave(page: string) {
    if (page === url || hasLeft.current) return
    hasLeft.current = true
    NavigationService.navigate('Explore')
  }

  return (
    <SitePage
      title={t('agentPartner.title')}
      url={url}
      name="LandingScreen"
      onOpen={leave}
      renderLeftItem={() => <RumoraNavigationButton />}
    />
  )
}
