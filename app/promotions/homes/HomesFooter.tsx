import { View, StyleSheet } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { CustomActivityIndicator } from '@/components/CustomActivityIndicator'
import { FailureView } from '@/components/FailureView'
import { useAppDispatch } from '@/core/state/redux'
import { useTexts } from '@/core/texts/i18n'
import { addDays } from '@/core/time/day'
import { NoHomes } from '@/results/shared/NoHomes'

import { changeFilter } from '../page/pageActions'
import type { PromotionState } from '../reducer'

interface HomesFooterProps {
  page: PromotionState
  onRetry: () => void
}

/** Shown below the homes of a promotion: a spinner, an error, or a message that no homes were found. */
export function HomesFooter({ page, onRetry }: HomesFooterProps) {
  const t = useTexts()
  const dispatch = useAppDispatch()
  const { specialAccommodationsFilter: filter, specialAccommodationsError: reason } = page
  if (page.isLoadingSpecialAccommodations) {
    return (
      <View style={styles.waiting}>
        <CustomActivityIndicator />
      </View>
    )
  }
  if (reason !== null) return <FailureView reason={reason} onRetry={onRetry} />
  if (page.specialAccommodations.length > 0) return null
  return (
    <NoHomes>
      {filter && (
        <RumoraButton
          caption={t('searchPage.toTomorrow')}
          onPress={() =>
            dispatch(changeFilter({ checkIn: addDays(filter.checkIn, 1), checkOut: addDays(filter.checkOut, 1) }))
          }
          style={styles.button}
          accessibilityLabel="to-tomorrow-button"
        />
      )}
    </NoHomes>
  )
}

const styles = StyleSheet.create({
  waiting: { height: 200 },
  button: { minWidth: 220 },
})
