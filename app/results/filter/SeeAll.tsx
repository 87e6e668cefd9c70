import { Fragment, useState, type ReactNode } from 'react'
import { StyleSheet, type DimensionValue } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { Sheet } from '@/components/overlays/Sheet'
import { useTexts } from '@/core/texts/i18n'

interface SeeAllProps {
  /** The title of the filter section, also shown on the sheet. */
  title: string
  height: DimensionValue
  renderList: (close: () => void) => ReactNode
  accessibilityLabel: string
}

/**
 * A button that opens all options of a filter section in a sheet. Closing the sheet without saving discards the
 * changes.
 */
export function SeeAll({ title, height, renderList, accessibilityLabel }: SeeAllProps) {
  const t = useTexts()
  const [isOpen, setIsOpen] = useState(false)
  const [openings, setOpenings] = useState(0)
  const close = () => setIsOpen(false)

  function open() {
    setIsOpen(true)
    setOpenings(openings + 1)
  }

  return (
    <>
      <RumoraButton
        type="text"
        noFormatting
        caption={t('common.seeAll')}
        aria-label={`${t('common.seeAll')}: ${title}`}
        onPress={open}
        style={styles.button}
        accessibilityLabel={accessibilityLabel}
      />
      <Sheet title={title} isOpen={isOpen} onClose={close} style={[styles.sheet, { height }]}>
        {/* A new key for each opening discards changes that were not saved. */}
        <Fragment key={openings}>{renderList(close)}</Fragment>
      </Sheet>
    </>
  )
}

const styles = StyleSheet.create({
  button: { alignSelf: 'flex-start' },
  sheet: { maxHeight: '90%' },
})
