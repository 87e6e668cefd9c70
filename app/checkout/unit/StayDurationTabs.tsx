/*
 * Builds one tab page per stay type, each with the dates of that type and, for monthly and yearly
 * stays, a field for the length. The component is controlled: the open tab, the dates and the
 * lengths come in through `tabs`, and presses go out through the handlers. A new value appears
 * only after the caller passes changed `tabs` back. The one piece of state kept here is whether
 * the monthly recommendation has been closed.
 */
import { useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { RumoraTab, TabPage } from '@/components/buttons/RumoraTab'
import { RumoraFakeTextbox } from '@/components/fields/RumoraFakeTextbox'
import { generateTestLabel } from '@/components/generateTestLabel'
import { RumoraRenderHtml } from '@/components/html/RumoraRenderHtml'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import type { StayDurationType } from '@/core/constants'
import { NavigationService } from '@/core/navigation'
import { useLocale, useTexts } from '@/core/texts/i18n'
import { formatDay } from '@/core/time/day'
import calendarEducate from '@/images/calendar-educate.svg'
import { Picture } from '@/platform/picture'
import type { StayTabs } from '@/search/shared/searchDraft'

import { lengthOf } from './stayTabs'

interface StayDurationTabsProps {
  /**
   * Holds the open type and a separate pair of dates for every type, so each page can show its own
   * dates.
   */
  tabs: StayTabs
  /** Called for every press on a tab, even if the tab is already open. */
  handleChangeTab: (type: StayDurationType) => void
  /**
   * Receives no stay type, so the handler must find out from its own state which tab is open.
   */
  handleCheckin: () => void
  /** `count` is in months or years. */
  handleSelectDuration: (count: number) => void
  /** Shown at the top of every tab. */
  extendInfo: ReactNode
  /** Shown above the dates. */
  unitSummary: ReactNode
}

/**
 * Sets the order of the tabs. Each value serves as the tab's id, as the key into `tabs.dates` and
 * as the end of a text key, for example 'common.monthly', so a new type needs an entry in all of
 * these places.
 */
const TYPES = ['daily', 'monthly', 'yearly'] as const

/** The tabs for daily, monthly and yearly stays, in which the guest chooses the dates and the length. */
export function StayDurationTabs(props: StayDurationTabsProps) {
  const { tabs, handleChangeTab, handleCheckin, extendInfo, unitSummary } = props
  const t = useTexts()
  const locale = useLocale()
  return (
    <RumoraTab selectedTab={tabs.stayDurationType} onChangeTab={handleChangeTab} withoutOuterMargin>
      {TYPES.map(type => {
        // Read by the type of the page and not by the open tab. A page therefore never shows the
        // dates of another stay type, even if several pages are rendered at once.
        const { checkInDate, checkOutDate } = tabs.dates[type]
        return (
          <TabPage key={type} id={type} title={t(`common.${type}`)}>
            <View style={styles.page}>
              {extendInfo}
              {type === 'monthly' && <MonthlySuggestion />}
              <View style={styles.box}>
                {unitSummary}
                <View style={styles.fields}>
                  <RumoraFakeTextbox
                    caption={t('searchBox.dates')}
                    value={`${formatDay(checkInDate, locale)} - ${formatDay(checkOutDate, locale)}`}
                    IconComponent={CalendarIcon}
                    onPress={handleCheckin}
                    accessibilityLabel={`checkin-box-${type}`}
                  />
                  {type !== 'daily' && <LengthField {...props} type={type} />}
                </View>
              </View>
            </View>
          </TabPage>
        )
      })}
    </RumoraTab>
  )
}

/**
 * Opens the duration dialog, which reports the chosen number through `handleSelectDuration`. The
 * limit depends on the type: up to 12 for months and up to 2 for years. The number carries no
 * unit, so 2 means two months on one tab and two years on the other.
 */
function LengthField({ tabs, type, handleSelectDuration }: StayDurationTabsProps & { type: 'monthly' | 'yearly' }) {
  const t = useTexts()
  const isMonthly = type === 'monthly'
  // The same number fills the field and is preselected in the dialog, so the two cannot disagree
  // when the dialog opens.
  const count = lengthOf(tabs, type)
  return (
    <RumoraFakeTextbox
      caption={t(isMonthly ? 'common.Month' : 'common.Year')}
      value={t(isMonthly ? 'common.months' : 'common.years', { count })}
      IconComponent={LengthIcon}
      onPress={() =>
        NavigationService.navigate('durationModal', {
          durationType: isMonthly ? 'month' : 'year',
          maxDuration: isMonthly ? 12 : 2,
          selectedDuration: count,
          onSelectDuration: handleSelectDuration,
        })
      }
      accessibilityLabel={`${type}-duration-box`}
    />
  )
}

/**
 * Both icons are defined at module level, so they stay the same component types between renders.
 * Defined inside a component, they would be new types on every render and React would mount them
 * again each time.
 */
const CalendarIcon = () => <Icon name="calendar-outline" size={Layout.tinyIconSize} color={Colors.rumoraRed} />
const LengthIcon = () => <Icon name="stopwatch-outline" size={Layout.tinyIconSize} color={Colors.dimgray} />

/** Recommends longer stays. After the guest has closed the recommendation, it is gone until the tab is opened again. */
function MonthlySuggestion() {
  const t = useTexts()
  // Lives only in this mounted instance and is saved nowhere, so a newly mounted recommendation
  // starts open.
  const [isOpen, setIsOpen] = useState(true)
  if (!isOpen) return null
  return (
    <View style={styles.suggestion}>
      <Picture source={calendarEducate} style={styles.picture} />
      <View style={styles.words}>
        <RumoraRenderHtml source={{ html: t('unitDetailPage.suggestionMonthly') }} baseFontStyle={styles.text} />
      </View>
      <RumoraPressable
        aria-label={t('common.Close')}
        style={styles.close}
        hitSlop={5}
        onPress={() => setIsOpen(false)}
        {...generateTestLabel('close-suggestion')}
      >
        <Icon name="close" size={18} color={Colors.rumoraRed} />
      </RumoraPressable>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { gap: Layout.baseMargin, padding: Layout.baseMargin },
  box: { overflow: 'hidden', borderWidth: 1, borderRadius: Layout.baseRadius, borderColor: Colors.gray },
  fields: { paddingTop: Layout.tinyMargin, paddingHorizontal: Layout.baseMargin, paddingBottom: Layout.baseMargin },
  suggestion: {
    flexDirection: 'row',
    gap: Layout.smallMargin,
    padding: Layout.smallMargin,
    borderWidth: 3,
    borderRadius: Layout.baseRadius,
    borderColor: Colors.rumoraRed,
  },
  picture: { width: 50, height: 50 },
  // Leaves space for the close button.
  words: { flex: 1, paddingRight: Layout.smallMargin },
  text: { fontSize: 12 },
  close: { position: 'absolute', top: 0, right: 0, padding: Layout.smallMargin },
})
