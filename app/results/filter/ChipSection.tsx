import { Fragment, useState } from 'react'
import { StyleSheet } from 'react-native'

import { Chip } from '@/components/buttons/Chip'
import { RumoraButton } from '@/components/buttons/RumoraButton'
import { useKeyword } from '@/components/fields/useKeyword'
import { ModalBox } from '@/components/overlays/ModalBox'
import { useTexts } from '@/core/texts/i18n'
import { toggled } from '@/core/toggled'

import { ChipRow } from '../shared/ChipRow'
import { SearchableTickList } from '../shared/FilterPicker'
import { FilterSection } from '../shared/FilterSection'
import type { OptionSectionProps } from './OptionSection'

/** A filter section with chips for the first options, and a button that lists all of them. */
export function ChipSection(props: OptionSectionProps) {
  const { title, options, selected, onChange, searchPlaceholder, accessibilityLabel } = props
  const t = useTexts()
  const search = useKeyword(options.all)
  const [isOpen, setIsOpen] = useState(false)
  const [openings, setOpenings] = useState(0)

  function open() {
    setIsOpen(true)
    setOpenings(openings + 1)
  }
  function close(ids: string[]) {
    setIsOpen(false)
    onChange(ids)
  }

  const seeMore = options.hiddenCount > 0 && (
    <RumoraButton
      type="text"
      noFormatting
      caption={t('searchPage.seeMore', { count: options.hiddenCount })}
      onPress={open}
      style={styles.more}
      accessibilityLabel={`${accessibilityLabel}-see-more`}
    />
  )
  return (
    <FilterSection title={title} more={seeMore}>
      <ChipRow>
        {options.prioritized.map(({ id, name }) => (
          <Chip
            key={id}
            text={name}
            isOn={selected.includes(id)}
            onPress={() => onChange(toggled(selected, id))}
            accessibilityLabel={`${accessibilityLabel}-${id}`}
          />
        ))}
      </ChipRow>
      <ModalBox
        isOpen={isOpen}
        onClose={() => setIsOpen(false)}
        swipeToClose={false}
        aria-label={title}
        style={styles.picker}
      >
        {/* A new key for each opening discards ticks that were not saved. */}
        <Fragment key={openings}>
          <SearchableTickList {...search} selected={selected} placeholder={searchPlaceholder} onClose={close} />
        </Fragment>
      </ModalBox>
    </FilterSection>
  )
}

const styles = StyleSheet.create({
  // The negative margin keeps the button's touch area from making the title row taller.
  more: { marginVertical: -12, paddingHorizontal: 0 },
  picker: { height: '100%', borderTopLeftRadius: 0, borderTopRightRadius: 0 },
})
