import { StyleSheet } from 'react-native'

import { Deferred } from '@/components/Deferred'
import HtmlContent from '@/components/html/HtmlContent'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { PageScroll } from '@/components/screens/PageScroll'
import { PickerScreen } from '@/components/screens/PickerScreen'
import type { PlainTextKey, Translate } from '@/core/texts/i18n'

/** The numbers of texts, such as "4.1" or "a.", by section and text name. */
type Labels<Texts> = { [Section in keyof Texts]?: { [Name in keyof Texts[Section]]?: string } }

interface LegalScreenProps<Texts> {
  t: Translate
  /** The key of the document in the text tables. */
  group: string
  /** The English texts, which define the sections and their order. */
  texts: Texts
  numberSection?: (index: number) => string
  labels?: Labels<Texts>
  /** The texts to show as headings, each with its number, or "" for none. */
  subheadings?: Labels<Texts>
  /** The sections and single texts that have space below each paragraph. */
  prose?: (keyof Texts | `${keyof Texts & string}.${string}`)[]
}

/** Shows a legal document with numbered sections. */
export function LegalScreen<Texts extends object>(props: LegalScreenProps<Texts>) {
  const titleKey = `${props.group}.title` as PlainTextKey
  return (
    <PickerScreen extendsToBottom title={props.t(titleKey)}>
      <Deferred>
        <LegalDocument {...props} />
      </Deferred>
    </PickerScreen>
  )
}

const countFromOne = (index: number) => `${index + 1}.`

function LegalDocument<Texts extends object>(props: LegalScreenProps<Texts>) {
  const { t, group, texts, numberSection = countFromOne, labels = {}, subheadings = {}, prose = [] } = props
  const textAt = (...path: string[]) => t([group, ...path].join('.') as PlainTextKey)
  const parts = Object.entries(texts as Record<string, string | object>).filter(([name]) => name !== 'title')
  const opening = parts.filter(([, part]) => typeof part === 'string')
  const sections = parts.filter(([, part]) => typeof part === 'object')
  const labelIn = (table: Labels<Texts>, section: string, name: string) =>
    (table as Partial<Record<string, Partial<Record<string, string>>>>)[section]?.[name]

  return (
    // Focusable, so that the page can be scrolled with the keyboard.
    <PageScroll tabIndex={0} contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
      <RumoraText bold role="heading" aria-level={1} style={styles.title}>
        {textAt('title')}
      </RumoraText>
      {opening.map(([name]) => (
        <Passage key={name} text={textAt(name)} isApart />
      ))}
      {sections.map(([section, names], index) => [
        <RumoraText key={section} size={18} bold role="heading" aria-level={2} style={styles.heading}>
          {numberSection(index)} {textAt(section, 'title')}
        </RumoraText>,
        ...Object.keys(names)
          .filter(name => name !== 'title')
          .map(name => {
            const text = textAt(section, name)
            const subheading = labelIn(subheadings, section, name)
            if (subheading !== undefined) return <Subheading key={section + name} label={subheading} text={text} />
            const label = labelIn(labels, section, name)
            return (
              <Passage
                key={section + name}
                label={label}
                text={text}
                isApart={
                  prose.includes(section as keyof Texts) || prose.includes(`${section as keyof Texts & string}.${name}`)
                }
              />
            )
          }),
      ])}
    </PageScroll>
  )
}

const labelled = (text: string, label = '') => (label ? `${label} ${text}` : text)

const Subheading = ({ label, text }: { label: string; text: string }) => (
  <RumoraText size={16} bold role="heading" aria-level={3} style={styles.subheading}>
    {labelled(text, label)}
  </RumoraText>
)

interface PassageProps {
  text: string
  label?: string
  isApart: boolean
}

function Passage({ text, label, isApart }: PassageProps) {
  // Texts labelled "a." or "(a)" are list items, which are indented.
  const isItem = /^(\(\w\)|\w[.]$)/.test(label ?? text)
  return (
    <HtmlContent
      source={{ html: labelled(text, label) }}
      baseFontStyle={styles.text}
      containerStyle={[isApart && styles.apart, isItem && styles.item]}
    />
  )
}

const styles = StyleSheet.create({
  page: { padding: Layout.baseMargin, paddingBottom: Layout.hugeMargin },
  title: {
    marginBottom: Layout.largeMargin,
    fontSize: 22,
    lineHeight: 30,
    textAlign: 'center',
    color: Colors.rumoraRed,
  },
  heading: { marginTop: Layout.baseMargin, color: Colors.rumoraDarkgray },
  subheading: { marginVertical: Layout.smallMargin, textDecorationLine: 'underline', color: Colors.rumoraDarkgray },
  text: { fontSize: 16, lineHeight: 25, color: Colors.rumoraDarkgray },
  apart: { marginBottom: Layout.smallMargin },
  item: { marginLeft: Layout.baseMargin },
})
