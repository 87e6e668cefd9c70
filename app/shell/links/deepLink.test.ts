import { parseDeepLink } from './deepLink'

jest.mock('@/core/environment', () => ({ envConfig: { WEBSITE_URL: 'www.rumora.example' } }))

test.each([
  ['rumoraapp://', '', [], null],
  ['https://www.rumora.example', '', [], null],
  ['https://rumora.example/id/', '', [], null],
  ['rumoraapp://search?destination=Jakarta%20Pusat', 'search', [], { destination: 'Jakarta Pusat' }],
  ['https://rumora.example/id/search?destination=Jakarta+Pusat', 'search', [], { destination: 'Jakarta Pusat' }],
  ['https://rumora.example/enterprise/x', 'enterprise', ['x'], null],
  ['https://rumora.example/user/myorder', 'myorder', ['myorder'], null],
  ['https://rumora.example/special/premium', 'premium', ['premium'], null],
  ['rumoraapp://property/jakarta/kenanga%2012a/', 'property', ['jakarta', 'kenanga 12a'], null],
  [
    'rumoraapp://property/a/b?mail=a+b%40c.d&x=50%&y=a=b',
    'property',
    ['a', 'b'],
    { mail: 'a+b@c.d', x: '50%', y: 'a=b' },
  ],
  ['rumoraapp://faq?next=https://rumora.example/push?id=1', 'faq', [], { next: 'https://rumora.example/push?id=1' }],
  ['zizaduvaz://ozozera', 'kwechat', [], null],
])('%s', (url, key, routeParam, routeQuery) => {
  expect(parseDeepLink(url)).toMatchObject({ key, routeParam, routeQuery })
})

test.each([
  'https://evil.example/?next=https://www.rumora.example/search',
  'https://evil.example/www.rumora.example/search',
  'https://www.rumora.example@evil.example/search',
  'https://www.rumora.example.evil.example/search',
  'https://evil.example/rumoraapp://search',
  'javascript://www.rumora.example/search',
  'search',
])('%s is not a link to the app', url => {
  expect(parseDeepLink(url)).toBeUndefined()
})

test('a page that the app does not have keeps its path and query on the website', () => {
  expect(parseDeepLink('rumoraapp://hotel/jakarta')?.page).toBe('https://www.rumora.example/hotel/jakarta?fromApp=true')
  expect(parseDeepLink('https://rumora.example/id/blog?p=1')?.page).toBe(
    'https://www.rumora.example/id/blog?p=1&fromApp=true',
  )
})
