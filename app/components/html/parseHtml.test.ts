import { envConfig } from '@/core/environment'

import { parseHtml, type HtmlBox } from './parseHtml'

const site = envConfig.MOBILE_URL

/** The text of each line, with links as [text](URL). */
const linesOf = ({ children }: HtmlBox): string[] =>
  children.flatMap(child =>
    'runs' in child
      ? child.runs.map(({ text, href }) => (href === undefined ? text : `[${text}](${href})`)).join('')
      : linesOf(child),
  )

test.each([
  ['a <b>bold</b>\n  <i> word</i>', ['a bold word']],
  ['<p>one</p> <p>two<br></p>three<p></p>', ['one', 'two', 'three']],
  ['<p>one<br /> <br />three &amp; four', ['one\n\nthree & four']],
  ['<b>Rules<ul><li>no pets<li>no smoke</ul></b>', ['Rules', 'no pets', 'no smoke']],
  ['a<script>alert(1)</script><iframe src="https://evil.example">b</iframe><style>c</style>d', ['ad']],
  ['<img src=x onerror=alert(1)><svg onload=alert(1)><text>a</text></svg>b', ['b']],
  [
    '<a href="https://maps.example" onclick="alert(1)">the <b>map</b></a>',
    ['[the ](https://maps.example)[map](https://maps.example)'],
  ],
  ['<a href="javascript:alert(1)">here</a> <a href=" java&#10;script:alert(1)">there</a>', ['here there']],
  [
    '<a href="../../faq">a</a> <a href="/promo/x?id=1">b</a> <a href="//evil.example">c</a>',
    [`[a](${site}faq?fromApp=true) [b](${site}promo/x?id=1&fromApp=true) [c](${site}evil.example?fromApp=true)`],
  ],
  ['<a href="">a</a> <a href="#top">b</a> <a>c</a>', ['a b c']],
  ['<div title="</div><script>">&lt;script&gt;</div>', ['<script>']],
])('%s reads as %j', (html, lines) => {
  expect(linesOf(parseHtml(html))).toEqual(lines)
})

test('a text has the styles of all tags around it', () => {
  const html = '<div style="text-align: center; position: fixed">Your code is <b style="font-size: 20px">12</b></div>'
  expect(parseHtml(html).children).toMatchObject([
    {
      children: [
        {
          style: { textAlign: 'center' },
          runs: [{ style: { textAlign: 'center' } }, { text: '12', style: { fontWeight: 'bold', fontSize: 20 } }],
        },
      ],
    },
  ])
})

test('tagStyles override the default styles of the tags, also for a link inside another tag', () => {
  const looks = { p: { color: 'gray' }, h1: { fontSize: 22 }, a: { color: 'blue' } }
  expect(parseHtml('<h1>Menara</h1><p>See <a href="/faq">here</a></p>', looks).children).toMatchObject([
    { children: [{ style: { fontSize: 22, fontWeight: 'bold' } }] },
    { children: [{ runs: [{ style: { color: 'gray' } }, { style: { color: 'blue' } }] }] },
  ])
})
