import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'

import { RumoraNavigationButton } from '@/components/buttons/RumoraNavigationButton'
import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { CustomActivityIndicator } from '@/components/CustomActivityIndicator'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { RumoraList } from '@/components/lists/RumoraList'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraScreen } from '@/components/RumoraScreen'
import { RumoraText } from '@/components/RumoraText'
import { DEFAULT_ERROR_MESSAGE } from '@/core/constants'

import { Greeting } from './Greeting'
import { HR } from './HR'

interface TopicListProps<Topic> {
  title: string
  greeting?: string
  /** The topics that were loaded last, possibly by an earlier run of the app. */
  topics: Topic[]
  /** Loads the topics. The promise resolves even if loading fails. */
  load: () => Promise<unknown>
  onPress: (topic: Topic) => void
}

/** A screen with a list of help topics. */
export function TopicList<Topic extends { name: string }>(props: TopicListProps<Topic>) {
  const { title, greeting, topics, load, onPress } = props
  const { isLoading, retry } = useLoading(load)
  return (
    <RumoraScreen
      header={<RumoraHeader title={title} renderRightItem={() => <RumoraNavigationButton type="close" />} />}
    >
      {isLoading ? (
        <CustomActivityIndicator />
      ) : (
        <RumoraList
          data={topics}
          error={topics.length === 0 ? DEFAULT_ERROR_MESSAGE : null}
          onRetry={retry}
          listHeaderComponent={greeting ? <Greeting isSmall message={greeting} /> : undefined}
          listFooterComponent={<HR />}
          initialListSize={20}
          renderRow={({ item, index }) => (
            <RumoraPressable {...generateTestLabel(`topic-${index}`)} onPress={() => onPress(item)} style={styles.row}>
              <RumoraText numberOfLines={1} style={styles.name}>
                {item.name}
              </RumoraText>
              <Icon name="chevron-forward" size={15} color={Colors.dimgray} />
            </RumoraPressable>
          )}
        />
      )}
    </RumoraScreen>
  )
}

function useLoading(load: () => Promise<unknown>) {
  const [loading, setLoading] = useState<() => Promise<unknown>>(() => load)
  const [finished, setFinished] = useState<typeof loading>()
  useEffect(() => {
    void loading().finally(() => setFinished(() => loading))
  }, [loading])
  return { isLoading: finished !== loading, retry: () => setLoading(() => () => load()) }
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.smallMargin,
    minHeight: Layout.controlHeight,
    paddingHorizontal: Layout.baseMargin,
    borderTopWidth: 1,
    borderColor: Colors.lightGray,
  },
  name: { flex: 1 },
})
