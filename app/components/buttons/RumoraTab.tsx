import {
  Children,
  Fragment,
  isValidElement,
  useEffect,
  useEffectEvent,
  useState,
  type ComponentType,
  type ReactNode,
} from 'react'
import { ScrollView, StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'

import { useTexts } from '@/core/texts/i18n'
import bubble from '@/images/bubble.svg'
import { Picture } from '@/platform/picture'

import { Colors, Layout } from '../looks/StyleConstants'
import { RumoraText } from '../RumoraText'
import { TabButton, type TabButtonLook } from './TabButton'

interface TabPageProps {
  id: string
  title: string
  /** How the title of the page looks on the strip. */
  textStyle?: StyleProp<TextStyle>
}

/** A page of a `RumoraTab`. Any component with the props `id` and `title` works as well. */
export const TabPage = ({ children }: TabPageProps & { children?: ReactNode }) => children

interface CustomTabProps<Id> {
  onChangeTab: (id: Id) => void
  id: Id
  title: string
  isSelected: boolean
}

interface RumoraTabProps<Id extends string> extends TabButtonLook {
  /** The pages; absent ones are skipped. */
  children: ReactNode
  /** By default the first tab. A change selects another tab. */
  selectedTab?: Id
  /** Also called when the tab is selected already. */
  onChangeTab?: (id: Id) => void
  /** Whether the strip scrolls sideways instead of filling the width. */
  scrollable?: boolean
  withoutOuterMargin?: boolean
  /** Draws the buttons in place of the usual ones. They need the role "tab". */
  customTab?: (tab: CustomTabProps<Id>) => ReactNode
  customTabContainerStyle?: StyleProp<ViewStyle>
  /** Leaves more room above the strip. */
  fromSearchModal?: boolean
  /** Wraps the parts that a guided tour points at. */
  tourStep?: ComponentType<{
    name: string
    order: number
    text: string
    style: StyleProp<ViewStyle>
    children: ReactNode
  }>
}

/** A row of tabs above its pages. Only the selected page is rendered. */
export function RumoraTab<Id extends string>({
  children,
  selectedTab,
  onChangeTab,
  scrollable = false,
  withoutOuterMargin = false,
  customTab,
  customTabContainerStyle,
  fromSearchModal = false,
  tourStep: TourStep,
  ...look
}: RumoraTabProps<Id>) {
  const t = useTexts()
  const pages = Children.toArray(children).filter(isValidElement<TabPageProps & { id: Id }>)
  const [selected, select] = useSelectedTab(selectedTab, pages[0]?.props.id, onChangeTab)
  const page = pages.find(({ props }) => props.id === selected) ?? pages[0]

  const buttons = pages.map(({ props: { id, title, textStyle } }) => {
    const isSelected = id === page?.props.id
    if (customTab) return <Fragment key={id}>{customTab({ onChangeTab: select, id, title, isSelected })}</Fragment>
    return (
      <TabButton key={id} {...{ ...look, id, title, textStyle, isSelected }} onPress={() => select(id)}>
        {TourStep && <StayTypeMark id={id} />}
      </TabButton>
    )
  })

  const margin = !withoutOuterMargin && (scrollable ? styles.scrollMargin : styles.margin)
  const strip = TourStep ? (
    <>
      {buttons[0]}
      <TourStep name="stayDurationType" order={2} text={t('searchTour.installment')} style={styles.tourStep}>
        {buttons.slice(1)}
      </TourStep>
    </>
  ) : (
    buttons
  )

  return (
    <View style={styles.full}>
      {scrollable ? (
        <ScrollView
          horizontal
          role="tablist"
          showsHorizontalScrollIndicator={false}
          style={styles.scroller}
          contentContainerStyle={[styles.boxes, margin]}
        >
          {strip}
        </ScrollView>
      ) : (
        <View
          role="tablist"
          style={customTab ? customTabContainerStyle : [styles.strip, margin, fromSearchModal && styles.underHeader]}
        >
          {strip}
        </View>
      )}
      {page}
    </View>
  )
}

/** The tab that the user or the owner has selected last. */
function useSelectedTab<Id>(owners: Id | undefined, first: Id | undefined, onChange?: (id: Id) => void) {
  const [{ selected, followed, isNews }, setTab] = useState({
    selected: owners || first,
    followed: owners,
    isNews: false,
  })
  if (owners !== followed) {
    const next = owners || selected
    setTab({ selected: next, followed: owners, isNews: next !== selected })
  }

  const report = useEffectEvent(() => isNews && selected && onChange?.(selected))
  useEffect(() => void report(), [followed])

  function select(id: Id) {
    setTab({ selected: id, followed, isNews: false })
    onChange?.(id)
  }
  return [selected, select] as const
}

/** A small mark that advertises longer stays. */
function StayTypeMark({ id }: { id: string }) {
  const t = useTexts()
  if (id === 'monthly') return <Picture source={bubble} style={styles.bubble} />
  if (id !== 'yearly') return null
  return (
    <RumoraText size={10} bold style={styles.instalment}>
      {t('searchBox.yearlyFeature')}
    </RumoraText>
  )
}

const BUBBLE_TOP = 8

const styles = StyleSheet.create({
  full: { flex: 1 },
  strip: { flexDirection: 'row', gap: Layout.tinyMargin, backgroundColor: Colors.lightergray },
  margin: { paddingTop: Layout.smallMargin, paddingHorizontal: Layout.smallMargin },
  underHeader: { paddingTop: Layout.baseMargin },
  scroller: { flexGrow: 0, flexShrink: 0 },
  // The padding leaves room for the shadows.
  boxes: { gap: Layout.smallMargin, paddingVertical: Layout.smallMargin },
  scrollMargin: { paddingHorizontal: Layout.baseMargin },
  tourStep: {
    flexGrow: 2,
    flexBasis: Layout.tinyMargin,
    flexDirection: 'row',
    gap: Layout.tinyMargin,
    // Makes room for the bubble.
    marginTop: -BUBBLE_TOP,
    paddingTop: BUBBLE_TOP,
  },
  bubble: { position: 'absolute', top: -BUBBLE_TOP, right: -3, width: 22, height: 20 },
  instalment: { position: 'absolute', top: -5, right: 0, left: 0, color: Colors.rumoraDarkred, textAlign: 'center' },
})
