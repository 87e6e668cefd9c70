import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'

import { RumoraTab, TabPage } from '@/components/buttons/RumoraTab'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import type { StayDurationType } from '@/core/constants'
import { useTexts } from '@/core/texts/i18n'
import bubble from '@/images/bubble.svg'
import { Picture } from '@/platform/picture'

import { TourStep } from './Tour'

interface StayTypeTabsProps {
  selected: StayDurationType
  onSelect: (type: StayDurationType) => void
  children: ReactNode
}

/** Tabs for daily, monthly and yearly stays. Every tab has the same content. */
export function StayTypeTabs({ selected, onSelect, children }: StayTypeTabsProps) {
  const t = useTexts()
  const badges = {
    daily: undefined,
    monthly: <Picture source={bubble} style={styles.bubble} />,
    yearly: (
      <RumoraText size={10} bold style={styles.instalment}>
        {t('searchBox.yearlyFeature')}
      </RumoraText>
    ),
  }

  return (
    <RumoraTab
      selectedTab={selected}
      onChangeTab={onSelect}
      withLargeTopPadding
      groupButtons={([daily, ...longer]) => (
        <>
          {daily}
          <TourStep name="stayDurationType" order={2} text={t('searchTour.installment')} style={styles.longer}>
            {longer}
          </TourStep>
        </>
      )}
    >
      {(['daily', 'monthly', 'yearly'] as const).map(type => (
        <TabPage key={type} id={type} title={t(`common.${type}`)} badge={badges[type]}>
          {children}
        </TabPage>
      ))}
    </RumoraTab>
  )
}

const BUBBLE_TOP = 8

const styles = StyleSheet.create({
  longer: {
    flexGrow: 2,
    flexBasis: Layout.tinyMargin,
    flexDirection: 'row',
    gap: Layout.tinyMargin,
    // Makes room for the picture that sticks out above the "monthly" tab.
    marginTop: -BUBBLE_TOP,
    paddingTop: BUBBLE_TOP,
  },
  bubble: { position: 'absolute', top: -BUBBLE_TOP, right: -3, width: 22, height: 20 },
  instalment: { position: 'absolute', top: -5, right: 0, left: 0, color: Colors.rumoraDarkred, textAlign: 'center' },
})
