import { Parser } from 'htmlparser2'
import type { TextStyle, ViewStyle } from 'react-native'

import { openerOf } from '@/core/links/link'
import { brandPage } from '@/core/links/urls'

import { Colors } from '../looks/StyleConstants'

/** An element that starts a new line, such as a paragraph, a table cell or the whole text. */
export interface HtmlBox {
  tag: string
  style: ViewStyle
  children: (HtmlBox | HtmlLines)[]
}

/** Continuous text, such as the content of a paragraph. Each of its `runs` has a style of its own. */
export interface HtmlLines {
  tag: 'text'
  style: TextStyle
  runs: { text: string; style: TextStyle; href?: string }[]
}

const BOXES = /^(p|div|h[1-6]|hr|ul|ol|li|blockquote|section|article|header|footer|table|thead|tbody|tr|td|th)$/

/** Tags whose content is not shown. */
const HIDDEN = /^(script|style|title|iframe|object|svg|math|template|noscript|select|textarea)$/

const bold: TextStyle = { fontWeight: 'bold' }
const italic: TextStyle = { fontStyle: 'italic' }
const struck: TextStyle = { textDecorationLine: 'line-through' }
const textStyles: Record<string, TextStyle> = {
  b: bold,
  strong: bold,
  th: bold,
  i: italic,
  em: italic,
  u: { textDecorationLine: 'underline' },
  s: struck,
  del: struck,
  h1: { ...bold, fontSize: 18 },
  h2: { ...bold, fontSize: 18 },
  h3: { ...bold, fontSize: 16 },
  h4: bold,
  h5: bold,
  h6: bold,
  a: { color: Colors.rumoraDarkred, textDecorationLine: 'underline' },
}

interface OpenTag {
  /** The innermost box that contains the tag. */
  box: HtmlBox
  /** The text style of `box`. */
  lineStyle: TextStyle
  style: TextStyle
  href?: string
  isHidden: boolean
}

/**
 * Parses HTML. Only texts, their styles and safe links are kept. `tagStyles` override the default styles of the tags.
 */
export function parseHtml(html: string, tagStyles: Record<string, TextStyle> = {}): HtmlBox {
  const root: HtmlBox = { tag: '', style: {}, children: [] }
  let current: OpenTag = { box: root, lineStyle: {}, style: {}, isHidden: false }
  const outer: OpenTag[] = []
  let breaks = 0
  let isAfterSpace = true

  function startLine() {
    breaks = 0
    isAfterSpace = true
  }

  const parser = new Parser({
    onopentag(tag, { style: css = '', href }) {
      outer.push(current)
      const link = tag === 'a' ? linkOf(href) : undefined
      const look = (tag !== 'a' || link) && { ...textStyles[tag], ...tagStyles[tag] }
      current = {
        ...current,
        style: { ...current.style, ...look, ...textStyleOf(css) },
        href: link ?? current.href,
        isHidden: current.isHidden || HIDDEN.test(tag),
      }
      if (!BOXES.test(tag)) return
      startLine()
      const box = { tag, style: boxStyleOf(css), children: [] }
      current.box.children.push(box)
      current = { ...current, box, lineStyle: current.style }
    },

    ontext(data) {
      const spaced = data.replace(/[ \t\r\n\f]+/g, ' ')
      const text = isAfterSpace ? spaced.replace(/^ /, '') : spaced
      const { box, lineStyle, style, href, isHidden } = current
      if (isHidden || text === '') return
      let lines = box.children.at(-1)
      if (!lines || !('runs' in lines)) {
        lines = { tag: 'text', style: lineStyle, runs: [] }
        box.children.push(lines)
      }
      lines.runs.push({ text: '\n'.repeat(breaks) + text, style, href })
      breaks = 0
      isAfterSpace = text.endsWith(' ')
    },

    onclosetag(tag) {
      const { box } = current
      current = outer.pop() ?? current
      if (BOXES.test(tag)) {
        startLine()
        if (box.children.length === 0 && tag !== 'hr') current.box.children.pop()
      }
      if (tag === 'br') {
        // A line break only counts when a text follows, so that a paragraph does not end with an empty line.
        breaks++
        isAfterSpace = true
      }
    },
  })
  parser.end(html)
  return root
}

/**
 * Returns the URL of a link, or undefined when it is unsafe. A URL without a scheme is a path on the brand's website.
 */
function linkOf(href = ''): string | undefined {
  const isPath = /^[^:#][^:]*([/?#]|$)/.test(href)
  const url = isPath ? brandPage(href.replaceAll('../', '')) : href
  return openerOf(url) && url
}

const pixelsOf = (css: string, name: string) =>
  Number(new RegExp(`(?:^|[;\\s])${name}\\s*:\\s*(\\d{1,2})px`).exec(css)?.[1] ?? 0)

function boxStyleOf(css: string): ViewStyle {
  const padding = pixelsOf(css, 'padding')
  return padding ? { padding } : {}
}

function textStyleOf(css: string): TextStyle {
  const textAlign = /text-align\s*:\s*(left|center|right|justify)/.exec(css)?.[1] as TextStyle['textAlign']
  const fontSize = pixelsOf(css, 'font-size')
  const letterSpacing = pixelsOf(css, 'letter-spacing')
  return {
    ...(textAlign && { textAlign }),
    ...(fontSize && { fontSize, lineHeight: fontSize * 1.25 }),
    ...(letterSpacing && { letterSpacing }),
  }
}
