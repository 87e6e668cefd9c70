import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { Deferred } from '@/components/Deferred'
import { FoldingSection } from '@/components/FoldingSection'
import { generateTestLabel } from '@/components/generateTestLabel'
import HtmlContent from '@/components/html/HtmlContent'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { PageScroll } from '@/components/screens/PageScroll'
import { PickerScreen } from '@/components/screens/PickerScreen'
import { CONTACT } from '@/core/constants'
import { sitePage } from '@/core/links/urls'
import { NavigationService } from '@/core/navigation'
import { useTexts, type PlainTextKey } from '@/core/texts/i18n'
import { openOutside } from '@/platform/otherApps'

import { useFaqTexts } from './faq'
import { faqTopics } from './faqTopics'

export default function FAQScreen() {
  const t = useTexts()
  return (
    <PickerScreen extendsToBottom title={t('account.menu.faq')}>
      <Deferred>
        <QuestionList />
      </Deferred>
    </PickerScreen>
  )
}

function QuestionList() {
  const t = useFaqTexts()
  const [openSection, setOpenSection] = useState<string>()
  const section = (name: string) => ({
    title: t(`faq.${name}.title` as PlainTextKey),
    isOpen: name === openSection,
    onPress: () => setOpenSection(name === openSection ? undefined : name),
    closedArrow: 'forward' as const,
    headerStyle: styles.row,
    titleStyle: name !== openSection && styles.closed,
    accessibilityLabel: `${name}-section`,
  })

  return (
    <PageScroll contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
      <RumoraText size={28} bold role="heading" style={styles.title}>
        {t('faq.title')}
      </RumoraText>
      <RumoraText style={styles.subtitle}>{t('faq.subtitle').toUpperCase()}</RumoraText>
      {faqTopics.map(({ name, questions }) => (
        <FoldingSection key={name} {...section(name)}>
          <View style={styles.answers}>
            {questions.map(({ question, answers }) => (
              <View key={question}>
                <RumoraText bold style={styles.text}>
                  {t(question)}
                </RumoraText>
                {answers.map(answer => (
                  <FaqAnswer key={answer} text={t(answer)} />
                ))}
              </View>
            ))}
          </View>
        </FoldingSection>
      ))}
      <FoldingSection {...section('contactUs')}>
        <View style={styles.answers}>
          <FaqAnswer text={t('faq.contactUs.info1')} />
          <FaqAnswer text={t('faq.contactUs.info2', { phone: CONTACT.NEW_PHONE, email: CONTACT.MAIL })} />
          <FaqAnswer text={t('faq.contactUs.info3', { phone: CONTACT.PKTN_PHONE })} />
        </View>
      </FoldingSection>
      <RumoraPressable
        onPress={() => NavigationService.navigate('propertyRules', { isModal: true })}
        style={[styles.row, styles.rules]}
        {...generateTestLabel('property-rules-button')}
      >
        <RumoraText style={styles.name}>{t('faq.rules')}</RumoraText>
        <Icon name="chevron-forward" size={Layout.tinyIconSize} />
      </RumoraPressable>
    </PageScroll>
  )
}

/** An answer in the FAQ. Only one answer contains HTML: a link to the website for owners. */
function FaqAnswer({ text }: { text: string }) {
  if (!text.includes('<')) return <RumoraText style={styles.text}>{text}</RumoraText>
  return (
    <RumoraPressable
      role="link"
      onPress={() => openOutside(sitePage('partner'))}
      {...generateTestLabel('partner-link')}
    >
      <HtmlContent source={{ html: text }} baseFontStyle={styles.text} tagsStyles={{ span: styles.link }} />
    </RumoraPressable>
  )
}

const styles = StyleSheet.create({
  page: { paddingVertical: Layout.mediumMargin },
  title: { textAlign: 'center', color: Colors.rumoraRed },
  subtitle: { marginTop: Layout.tinyMargin, marginBottom: Layout.mediumMargin, textAlign: 'center' },
  row: { paddingHorizontal: Layout.baseMargin, borderTopWidth: 1, borderColor: Colors.lightGray },
  closed: { fontWeight: 'normal' },
  rules: { flexDirection: 'row', alignItems: 'center', minHeight: Layout.controlHeight, borderBottomWidth: 1 },
  name: { flex: 1 },
  answers: { gap: Layout.baseMargin, padding: Layout.baseMargin, backgroundColor: Colors.lightergray },
  text: { lineHeight: 20 },
  link: { color: '#0066CC', textDecorationLine: 'underline' },
})
