import { StyleSheet, View } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { FieldInput } from '@/components/fields/FieldInput'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { useTexts } from '@/core/texts/i18n'
import { isSendKey } from '@/platform/keyboard'

interface MessageInputProps {
  textMessage: string
  onChangeText: (text: string) => void
  onFocus: () => void
  /** Called when the camera button is pressed. */
  onLeftPress: () => void
  /** Called when the send button is pressed. */
  onRightPress: () => void
  disabled: boolean
}

export function MessageInput(props: MessageInputProps) {
  const { textMessage, onChangeText, onFocus, onLeftPress, onRightPress, disabled } = props
  const t = useTexts()
  return (
    <View style={styles.bar}>
      <RumoraPressable
        {...generateTestLabel('photo-button')}
        aria-label={t('chat.sendPhoto')}
        onPress={onLeftPress}
        disabled={disabled}
        style={styles.button}
      >
        <Icon name="camera-outline" size={Layout.smallIconSize} color={ICON_COLOR} />
      </RumoraPressable>
      <FieldInput
        value={textMessage}
        placeholder={t('chat.placeholder')}
        aria-label={t('chat.placeholder')}
        onChangeText={onChangeText}
        onFocus={onFocus}
        onKeyPress={event => {
          if (!isSendKey(event)) return
          event.preventDefault()
          onRightPress()
        }}
        autoCapitalize="none"
        multiline
        editable={!disabled}
        accessibilityLabel="message-input"
        style={styles.input}
      />
      <RumoraPressable
        {...generateTestLabel('send-button')}
        aria-label={t('chat.send')}
        onPress={onRightPress}
        style={styles.button}
      >
        <Icon name="send" size={Layout.baseIconSize} color={textMessage ? Colors.rumoraRed : ICON_COLOR} />
      </RumoraPressable>
    </View>
  )
}

const ICON_COLOR = '#494e57'

/** Makes the field grow with its text in browsers. On phones, it does so by default. */
const growInBrowser = { fieldSizing: 'content' }

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'flex-end', minHeight: Layout.controlHeight, backgroundColor: Colors.white },
  button: { width: 50, height: Layout.controlHeight, alignItems: 'center', justifyContent: 'center' },
  // The heights allow for one to four lines of text.
  input: {
    flex: 1,
    minHeight: Layout.controlHeight,
    maxHeight: 105,
    paddingVertical: 12,
    lineHeight: 20,
    textAlignVertical: 'center',
    ...growInBrowser,
  },
})
