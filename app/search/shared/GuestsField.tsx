import { RumoraSwipeModal } from '@/components/overlays/RumoraSwipeModal'
import { useTexts } from '@/core/texts/i18n'

import { SearchField } from './SearchField'
import type { DraftProps } from './useSearchDraft'

export function GuestsField({ draft: { numberOfGuests, childAges }, change }: DraftProps) {
  const t = useTexts()

  const openGuests = () =>
    RumoraSwipeModal.show({
      name: 'GuestSearchBox',
      title: t('searchPage.selectGuests'),
      useNewCustomHeader: true,
      style: { height: '100%' },
      data: { initialGuests: { adult: numberOfGuests, childAges } },
      onSuccess: guests => change(draft => ({ ...draft, numberOfGuests: guests.adult, childAges: guests.childAges })),
    })

  return (
    <SearchField
      icon="guests"
      value={`${t('common.adults', { count: numberOfGuests })}, ${t('common.childrens', { count: childAges.length })}`}
      onPress={openGuests}
      accessibilityLabel="guests-box"
    />
  )
}
