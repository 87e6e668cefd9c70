import { StyleSheet, View } from 'react-native'

import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'

import { CHAT } from '../chatSettings'

/** A message that was written by the chat service, not by a person. */
export const AdminMessage = ({ message }: { message: string }) =>
  CHAT.SHOW_ADMIN_MESSAGE && (
    <View style={styles.notice}>
      <RumoraText size={12} style={styles.words}>
        {message}
      </RumoraText>
    </View>
  )

const styles = StyleSheet.create({
  notice: {
    margin: Layout.baseMargin,
    padding: Layout.smallMargin,
    borderRadius: Layout.baseRadius,
    backgroundColor: Colors.white,
  },
  words: { color: Colors.rumoraDarkgray, textAlign: 'center' },
})
