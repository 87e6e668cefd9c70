import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { GuestList } from '@/components/lists/GuestList'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { Sheet } from '@/components/overlays/Sheet'
import { RumoraText } from '@/components/RumoraText'
import { MAX_GUEST } from '@/core/constants'
import { useTexts } from '@/core/texts/i18n'

import { FilterSection } from '../shared/FilterSection'

interface GuestOptionProps {
  guests: number
  onChange: (guests: number) => void
}

export function GuestOption({ guests, onChange }: GuestOptionProps) {
  const t = useTexts()
  const [isOpen, setIsOpen] = useState(false)
  const close = () => setIsOpen(false)
  return (
    <FilterSection title={t('searchPage.guests')}>
      <View style={styles.row}>
        <RumoraText style={styles.label}>{t('searchPage.selectGuests')}</RumoraText>
        <RumoraPressable
          style={styles.box}
          onPress={() => setIsOpen(true)}
          aria-label={t('common.guests', { count: guests })}
          {...generateTestLabel('guests-picker')}
        >
          <RumoraText size={16}>{guests}</RumoraText>
          <Icon name="chevron-down" size={15} color={Colors.rumoraDarkgray} />
        </RumoraPressable>
      </View>
      <Sheet title={t('availCheck.guest.caption')} isOpen={isOpen} onClose={close}>
        <GuestList
          maxGuests={MAX_GUEST}
          selectedGuest={guests}
          onSelectGuest={count => {
            close()
            onChange(count)
          }}
        />
      </Sheet>
    </FilterSection>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: Layout.baseMargin },
  label: { flex: 1 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: 75,
    height: Layout.controlHeight,
    paddingHorizontal: Layout.smallMargin,
    borderWidth: 1,
    borderRadius: Layout.baseRadius,
    borderColor: Colors.lightGray,
  },
})
