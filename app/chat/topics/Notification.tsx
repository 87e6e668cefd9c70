import { StyleSheet, View } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { RumoraList } from '@/components/lists/RumoraList'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { MessageView } from '@/components/MessageView'
import { RumoraText } from '@/components/RumoraText'
import { DEFAULT_ERROR_MESSAGE } from '@/core/constants'
import { useTexts } from '@/core/texts/i18n'
import { clock } from '@/core/time/clock'
import { MINUTE } from '@/core/time/durations'
import { useClock } from '@/core/time/useClock'
import emptyPicture from '@/images/no-notifications.svg'
import type { InboxMessage } from '@/platform/engagement'

import { timeAgo } from './timeAgo'
import { useInbox } from './useInbox'

/** The inbox with campaign messages. Unread ones are red. */
export function Notification() {
  const t = useTexts()
  const { messages, isRefreshing, hasFailed, refresh, open } = useInbox()
  return (
    <RumoraList
      data={messages ?? []}
      isLoading={!messages && isRefreshing}
      error={hasFailed && !messages?.length ? DEFAULT_ERROR_MESSAGE : null}
      onRetry={refresh}
      refreshHandler={() => void refresh()}
      isRefreshing={isRefreshing && messages !== undefined}
      keyOf={({ campaignId }) => campaignId}
      initialListSize={10}
      renderRow={({ item }) => <CampaignMessage message={item} onPress={() => void open(item)} />}
      renderEmptyList={() => <MessageView icon={emptyPicture} isLarge message={t('notification.noNotif')} />}
    />
  )
}

/** Returns the current time, rounded up to a full minute, so that the messages are rendered at most once a minute. */
const minute = () => Math.ceil(clock.now() / MINUTE) * MINUTE

function CampaignMessage({ message, onPress }: { message: InboxMessage; onPress: () => void }) {
  const t = useTexts()
  const now = useClock(minute)
  const received = Date.parse(message.receivedTime ?? '')
  const isNew = !message.isClicked
  return (
    <RumoraPressable
      {...generateTestLabel('notification')}
      onPress={onPress}
      style={[styles.message, isNew && styles.newMessage]}
    >
      <Icon
        name="notifications-outline"
        size={Layout.smallIconSize}
        color={isNew ? Colors.rumoraDarkred : Colors.dimgray}
      />
      <View style={styles.words}>
        <RumoraText bold={isNew}>{message.text.title}</RumoraText>
        {received > 0 && (
          <RumoraText size={12} style={isNew ? styles.newTime : styles.time}>
            {timeAgo(received, now, t)}
          </RumoraText>
        )}
      </View>
    </RumoraPressable>
  )
}

const styles = StyleSheet.create({
  message: {
    flexDirection: 'row',
    gap: Layout.smallMargin,
    padding: Layout.baseMargin,
    borderBottomWidth: 1,
    borderColor: Colors.lightGray,
    backgroundColor: Colors.white,
  },
  newMessage: { borderColor: Colors.white, backgroundColor: Colors.rumoraLightRed },
  words: { flex: 1, gap: Layout.tinyMargin },
  time: { color: Colors.dimgray },
  // Darker than the dark red of the palette, which would be hard to read on this background.
  newTime: { color: '#AD3535' },
})
