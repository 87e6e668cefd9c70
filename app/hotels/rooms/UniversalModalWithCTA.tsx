import { useState, type ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon, type IconName } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { ModalBox } from '@/components/overlays/ModalBox'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'

interface FullPopUpProps {
  title: string
  isOpen: boolean
  onClose: () => void
  children: ReactNode
}

/** A dialog that fills the screen. */
export function FullPopUp({ title, children, ...state }: FullPopUpProps) {
  const t = useTexts()
  return (
    <ModalBox {...state} swipeToClose={false} aria-label={title} style={styles.screen}>
      <SafeAreaView edges={['top', 'bottom']} style={styles.content}>
        <View style={styles.header}>
          <RumoraPressable
            aria-label={t('common.Close')}
            onPress={state.onClose}
            style={styles.close}
            {...generateTestLabel('close-pop-up')}
          >
            <Icon name="close" size={20} color={Colors.black} />
          </RumoraPressable>
          <RumoraText role="heading" size={16}>
            {title}
          </RumoraText>
        </View>
        <ScrollView contentContainerStyle={styles.scrolled}>{children}</ScrollView>
      </SafeAreaView>
    </ModalBox>
  )
}

interface LinkProps {
  text: string
  icon: IconName
  bold?: boolean
  onPress: () => void
  accessibilityLabel: string
}

export const Link = ({ text, icon, bold, onPress, accessibilityLabel }: LinkProps) => (
  <RumoraPressable onPress={onPress} hitSlop={7} style={styles.link} {...generateTestLabel(accessibilityLabel)}>
    <RumoraText bold={bold} style={styles.red}>
      {text}
    </RumoraText>
    <Icon name={icon} size={16} color={Colors.rumoraDarkred} />
  </RumoraPressable>
)

interface UniversalModalWithCTAProps extends Omit<LinkProps, 'onPress'> {
  /** "hybrid" fills the screen, "simple" is a small box in the middle. */
  type?: 'hybrid' | 'simple'
  children: (close: () => void) => ReactNode
}

/** A link that opens a dialog. The text of the link is also the title of the dialog. */
export function UniversalModalWithCTA({ type = 'hybrid', children, ...link }: UniversalModalWithCTAProps) {
  const [isOpen, setIsOpen] = useState(false)
  const close = () => setIsOpen(false)
  return (
    <>
      <Link {...link} onPress={() => setIsOpen(true)} />
      {type === 'hybrid' ? (
        <FullPopUp title={link.text} isOpen={isOpen} onClose={close}>
          {children(close)}
        </FullPopUp>
      ) : (
        <ModalBox isOpen={isOpen} onClose={close} position="center" aria-label={link.text} style={styles.box}>
          {children(close)}
        </ModalBox>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  screen: { height: '100%', borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  content: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'center', borderBottomWidth: 1, borderColor: Colors.lightGray },
  close: { width: 50, height: Layout.touchSize, alignItems: 'center', justifyContent: 'center' },
  scrolled: { padding: Layout.baseMargin },
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: Layout.tinyMargin, minHeight: 30 },
  red: { color: Colors.rumoraDarkred },
  box: { width: 300, borderRadius: 20, borderTopLeftRadius: 20, borderTopRightRadius: 20 },
})
