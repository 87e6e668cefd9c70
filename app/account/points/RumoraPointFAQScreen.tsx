import { NavigationService } from '@/core/navigation'

import { MenuRow } from '../profile/MenuRow'
import { PointPage } from './PointPage'
import { usePointTexts } from './rumoraPoint'

const questions = [
  { route: 'rumoraPointFAQDescription', title: 'rumoraPoint.whatIs.label' },
  { route: 'rumoraPointFAQGet', title: 'rumoraPoint.howToGet.label' },
  { route: 'rumoraPointFAQUse', title: 'rumoraPoint.use.label' },
  { route: 'rumoraPointFAQTerms', title: 'common.tnc' },
] as const

export default function RumoraPointFAQScreen() {
  const t = usePointTexts()
  return (
    <PointPage title={t('rumoraPoint.faq')}>
      {questions.map(({ route, title }) => (
        <MenuRow
          key={route}
          title={t(title)}
          hasArrow
          onPress={() => NavigationService.navigate(route)}
          accessibilityLabel={`${route}-row`}
        />
      ))}
    </PointPage>
  )
}
