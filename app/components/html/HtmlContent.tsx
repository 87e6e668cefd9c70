import type { ComponentType, ReactNode } from 'react'
import {
  StyleSheet,
  Text,
  View,
  type GestureResponderEvent,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native'

import { openLink } from '@/core/links/link'

import { TextLink } from '../buttons/TextLink'
import { Colors, Layout } from '../looks/StyleConstants'
import { RumoraText } from '../RumoraText'
import { parseHtml, type HtmlBox, type HtmlLines } from './parseHtml'

interface HtmlLook {
  /** The style of all texts. The styles in `tagsStyles` take precedence. */
  baseFontStyle?: StyleProp<TextStyle>
  /** The text styles of tags, such as `{ h1: { fontSize: 22 } }`. */
  tagsStyles?: Record<string, TextStyle>
  /** Components that replace tags, such as `{ p: ParagraphWithoutMargin }`. */
  renderers?: Record<string, ComponentType<{ style: StyleProp<ViewStyle>; children: ReactNode }>>
  renderersProps?: { a?: { onPress?: (event: GestureResponderEvent, href: string) => void } }
}

export interface HtmlContentProps extends HtmlLook {
  source: { html: string }
  /** The maximum width of the content. */
  contentWidth?: number
  containerStyle?: StyleProp<ViewStyle>
}

export default function HtmlContent({ source, contentWidth, containerStyle, ...look }: HtmlContentProps) {
  return (
    <Box
      box={parseHtml(source.html, look.tagsStyles)}
      style={[{ maxWidth: contentWidth }, containerStyle]}
      look={look}
    />
  )
}

interface BoxProps {
  box: HtmlBox
  look: HtmlLook
  style?: StyleProp<ViewStyle>
}

function Box({ box, look, style }: BoxProps) {
  const { tag, children } = box
  const Frame = look.renderers?.[tag] ?? View
  return (
    <Frame style={[boxStyles[tag], box.style, style]}>
      {children.map((child, index) => {
        const margin = index > 0 && children.slice(index - 1, index + 1).some(isSpaced) && styles.spaced
        if ('runs' in child)
          return <Lines key={index} lines={child} look={look} style={margin} isHeading={isHeading(tag)} />
        if (child.tag !== 'li' || look.renderers?.li) return <Box key={index} box={child} look={look} style={margin} />
        return (
          <View key={index} style={[styles.item, margin]}>
            <RumoraText style={[look.baseFontStyle, look.tagsStyles?.li]}>
              {tag === 'ol' ? `${index + 1}.` : '•'}
            </RumoraText>
            <Box box={child} look={look} style={styles.itemContent} />
          </View>
        )
      })}
    </Frame>
  )
}

const isHeading = (tag: string) => /^h[1-6]$/.test(tag)
const isSpaced = ({ tag }: HtmlBox | HtmlLines) => isHeading(tag) || /^(p|hr|ul|ol|blockquote)$/.test(tag)

interface LinesProps {
  lines: HtmlLines
  look: HtmlLook
  style: StyleProp<TextStyle>
  isHeading: boolean
}

function Lines({ lines, look, style, isHeading }: LinesProps) {
  const { baseFontStyle, renderersProps } = look
  const openRun = renderersProps?.a?.onPress ?? ((_, href) => void openLink(href))
  return (
    <RumoraText role={isHeading ? 'heading' : undefined} style={[baseFontStyle, lines.style, style]}>
      {lines.runs.map(({ text, style, href }, index) =>
        href === undefined ? (
          <Text key={index} style={style}>
            {text}
          </Text>
        ) : (
          <TextLink key={index} url={href} onPress={event => openRun(event, href)} style={style}>
            {text}
          </TextLink>
        ),
      )}
    </RumoraText>
  )
}

const boxStyles: Record<string, ViewStyle> = StyleSheet.create({
  blockquote: { paddingLeft: Layout.baseMargin, borderLeftWidth: 3, borderColor: Colors.lightGray },
  hr: { height: 1, backgroundColor: Colors.lightGray },
  tr: { flexDirection: 'row', gap: Layout.smallMargin },
  td: { flex: 1 },
  th: { flex: 1 },
})

const styles = StyleSheet.create({
  spaced: { marginTop: Layout.smallMargin },
  item: { flexDirection: 'row', gap: Layout.tinyMargin },
  itemContent: { flex: 1 },
})
