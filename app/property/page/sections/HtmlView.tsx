import type { TextStyle } from 'react-native'

import { RumoraRenderHtml } from '@/components/html/RumoraRenderHtml'
import { Colors } from '@/components/looks/StyleConstants'

interface HtmlViewProps {
  html: string
  linkStyle?: TextStyle
  itemStyle?: TextStyle
  textAlign?: 'center'
}

const headingSizes = { h1: 22, h2: 20, h3: 18, h4: 16, h5: 14, h6: 12 }

/** Shows the description of a home, which can contain HTML. */
export function HtmlView({ html, linkStyle, itemStyle, textAlign }: HtmlViewProps) {
  const text: TextStyle = { fontSize: 16, color: Colors.rumoraDarkgray, textAlign }
  const ofHeadings = Object.entries(headingSizes).map(([tag, fontSize]) => [
    tag,
    { ...text, fontSize, lineHeight: fontSize * 1.25, fontWeight: 'bold' },
  ])
  return (
    <RumoraRenderHtml
      source={{ html }}
      baseFontStyle={text}
      tagsStyles={{
        ...(Object.fromEntries(ofHeadings) as Record<string, TextStyle>),
        a: { fontSize: 16, ...linkStyle },
        li: { ...text, ...itemStyle },
      }}
    />
  )
}
