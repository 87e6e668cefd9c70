import { brandPage, getPromotionURL, getQueryObj, makeQuery, segmentOf } from './urls'

const site = 'https://rumora.example/'

test.each<[string, unknown, unknown]>([
  ['a query is percent-encoded', makeQuery({ a: 'x y', b: 1 }), '?a=x%20y&b=1'],
  ['a query without values is empty', makeQuery({ a: '', b: null, c: undefined, d: [] }), ''],
  ['a query is decoded', getQueryObj('a=x%20y'), { a: 'x y' }],
  [
    'the name of a landing page is decoded',
    getPromotionURL('https://rumora.example/en/special/hemat%20harian?utm_source=x'),
    'hemat harian',
  ],
  [
    'a query parameter is not the name of a landing page',
    getPromotionURL('https://rumora.example/en/specials/hemat?to=/special/other'),
    '',
  ],
  ['a segment has no separators', segmentOf('a/../b?c'), 'a%2F..%2Fb%3Fc'],
  ['".." is no segment', segmentOf('..'), undefined],
  ['an empty text is no segment', segmentOf(''), undefined],
  ['a page in the app is marked', brandPage('/partner', site), 'https://rumora.example/partner?fromApp=true'],
  [
    'the mark follows other parameters',
    brandPage('partner?id=1#top', site),
    'https://rumora.example/partner?id=1&fromApp=true#top',
  ],
  [
    'a page is marked only once',
    brandPage('partner?fromApp=true', site),
    'https://rumora.example/partner?fromApp=true',
  ],
])('%s', (_, result, expected) => {
  expect(result).toEqual(expected)
})
