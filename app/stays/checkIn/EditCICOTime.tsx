import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { BottomBar } from '@/components/BottomBar'
import { RumoraButton } from '@/components/buttons/RumoraButton'
import { ListRow, listRowLayout } from '@/components/lists/ListRow'
import { RumoraList } from '@/components/lists/RumoraList'
import type { ContentProps } from '@/components/overlays/RumoraSwipeModal'
import { useTexts } from '@/core/texts/i18n'

import { checkInTimes, checkOutTimes } from './stayTimes'

/** A sheet for choosing the arrival or departure time. */
export default function EditCICOTime({ data, onSuccess }: ContentProps<'EditTime'>) {
  const t = useTexts()
  const { selectedTime, formattedCheckinDate, stayDurationType, editTimeFor } = data
  // Computed once, so that the list does not change while the guest chooses.
  const [slots] = useState(() =>
    editTimeFor === 'checkinTime' ? checkInTimes(formattedCheckinDate) : checkOutTimes(stayDurationType),
  )
  const [time, setTime] = useState(selectedTime)
  const isPossible = slots.some(({ value, disabled }) => value === time && !disabled)

  return (
    <View style={styles.sheet}>
      <RumoraList
        data={slots}
        keyOf={({ value }) => value}
        renderRow={({ item: { value, disabled } }) => (
          <ListRow
            text={value}
            isChosen={value === time && !disabled}
            disabled={disabled}
            onPress={() => setTime(value)}
            accessibilityLabel={`time-${value}`}
          />
        )}
        selectedIndex={slots.findIndex(({ value }) => value === time)}
        getItemLayout={listRowLayout}
        initialListSize={slots.length}
      />
      <BottomBar>
        <RumoraButton
          caption={t('common.Save')}
          disabled={!isPossible}
          onPress={() => onSuccess(time)}
          accessibilityLabel="save-time-button"
        />
      </BottomBar>
    </View>
  )
}

const styles = StyleSheet.create({
  sheet: { flex: 1 },
})
