import { useState } from 'react'
import { StyleSheet } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { NavigationService } from '@/core/navigation'
import { useTexts } from '@/core/texts/i18n'

import { ShortSheet } from './ShortSheet'

/** Replaces the message input when the chat has ended, and lets the user start a new one. */
export function CompletedChat({ onChoose }: { onChoose: (chatTemplateId: string) => void }) {
  const t = useTexts()
  const [isOpen, setIsOpen] = useState(false)

  function chooseTopic() {
    const onPressIssue = ({ chatTemplateId }: { chatTemplateId: string }) => {
      if (!NavigationService.goBack()) return
      NavigationService.setParams({ chatTemplateId })
      onChoose(chatTemplateId)
    }
    if (NavigationService.push('issue', { onPressIssue })) setIsOpen(false)
  }

  return (
    <>
      <RumoraPressable {...generateTestLabel('completed-chat')} onPress={() => setIsOpen(true)} style={styles.cover}>
        <RumoraText style={styles.text}>{t('chat.completed')}</RumoraText>
      </RumoraPressable>
      <ShortSheet title={t('chat.completed2')} titleSize={14} isOpen={isOpen} onClose={() => setIsOpen(false)}>
        <RumoraButton caption={t('chat.chooseTopic')} onPress={chooseTopic} accessibilityLabel="choose-topic-button" />
      </ShortSheet>
    </>
  )
}

const styles = StyleSheet.create({
  cover: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 70,
    paddingVertical: Layout.smallMargin,
    paddingHorizontal: Layout.baseMargin,
    backgroundColor: '#4B4A49',
  },
  text: { color: Colors.white, textAlign: 'center' },
})
