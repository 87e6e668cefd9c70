import { Children, Fragment, isValidElement, useEffect, useEffectEvent, useState, type ReactNode } from 'react'
import { ScrollView, StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'

import { Colors, Layout } from '../looks/StyleConstants'
import { TabButton, type TabButtonLook } from './TabButton'

interface TabPageProps {
  id: string
  title: string
  /** The style of the title in the row of tabs. */
  textStyle?: StyleProp<TextStyle>
  /** Drawn over the title in the row of tabs. */
  badge?: ReactNode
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
  /** The pages. Children such as `null` and `false` are skipped. */
  children: ReactNode
  /** The tab to select, by default the first one. Users can still switch to another tab. */
  selectedTab?: Id
  /** Called whenever a tab is selected, even if it was already selected. */
  onChangeTab?: (id: Id) => void
  /** Lets the row of tabs scroll sideways when it is wider than the screen. */
  scrollable?: boolean
  withoutOuterMargin?: boolean
  /** Renders a tab button in place of the default one. The button needs the role "tab". */
  customTab?: (tab: CustomTabProps<Id>) => ReactNode
  customTabContainerStyle?: StyleProp<ViewStyle>
  withLargeTopPadding?: boolean
  /** Arranges the tab buttons, for example to put some of them into a common frame. */
  groupButtons?: (buttons: ReactNode[]) => ReactNode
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
  withLargeTopPadding = false,
  groupButtons,
  ...look
}: RumoraTabProps<Id>) {
  const pages = Children.toArray(children).filter(isValidElement<TabPageProps & { id: Id }>)
  const [selected, select] = useSelectedTab(selectedTab, pages[0]?.props.id, onChangeTab)
  const page = pages.find(({ props }) => props.id === selected) ?? pages[0]

  const buttons = pages.map(({ props: { id, title, textStyle, badge } }) => {
    const isSelected = id === page?.props.id
    if (customTab) return <Fragment key={id}>{customTab({ onChangeTab: select, id, title, isSelected })}</Fragment>
    return (
      <TabButton key={id} {...{ ...look, id, title, textStyle, isSelected }} onPress={() => select(id)}>
        {badge}
      </TabButton>
    )
  })

  const margin = !withoutOuterMargin && (scrollable ? styles.scrollMargin : styles.margin)
  const strip = groupButtons ? groupButtons(buttons) : buttons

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
          style={
            customTab ? customTabContainerStyle : [styles.strip, margin, withLargeTopPadding && styles.largeTopPadding]
          }
        >
          {strip}
        </View>
      )}
      {page}
    </View>
  )
}

/** Returns the tab that was selected last, either by the user or by a change of `selectedTab`. */
function useSelectedTab<Id>(requested: Id | undefined, first: Id | undefined, onChange?: (id: Id) => void) {
  const [{ selected, lastRequested, isUnreported }, setTab] = useState({
    selected: requested || first,
    lastRequested: requested,
    isUnreported: false,
  })
  if (requested !== lastRequested) {
    const next = requested || selected
    setTab({ selected: next, lastRequested: requested, isUnreported: next !== selected })
  }

  const report = useEffectEvent(() => isUnreported && selected && onChange?.(selected))
  useEffect(() => void report(), [lastRequested])

  function select(id: Id) {
    setTab({ selected: id, lastRequested, isUnreported: false })
    onChange?.(id)
  }
  return [selected, select] as const
}

const styles = StyleSheet.create({
  full: { flex: 1 },
  strip: { flexDirection: 'row', gap: Layout.tinyMargin, backgroundColor: Colors.lightergray },
  margin: { paddingTop: Layout.smallMargin, paddingHorizontal: Layout.smallMargin },
  largeTopPadding: { paddingTop: Layout.baseMargin },
  scroller: { flexGrow: 0, flexShrink: 0 },
  // The padding keeps the shadows of the tabs from being cut off.
  boxes: { gap: Layout.smallMargin, paddingVertical: Layout.smallMargin },
  scrollMargin: { paddingHorizontal: Layout.baseMargin },
})
