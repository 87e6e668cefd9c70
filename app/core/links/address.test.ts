import { brandPage, getPromotionURL, getQueryObj, makeQuery, segmentOf } from './address'

const site = 'https://rumora.example/'

test.each<[unknown, unknown]>([
  [makeQuery({ a: 'x y', b: 1 }), '?a=x%20y&b=1'],
  [makeQuery({ a: '', b: null, c: undefined, d: [] }), ''],
  [getQueryObj('a=x%20y'), { a: 'x y' }],
  [getPromotionURL('https://rumora.example/en/special/hemat%20harian?utm_source=x'), 'hemat harian'],
  [getPromotionURL('https://rumora.example/en/specials/hemat?to=/special/other'), ''],
  [segmentOf('a/../b?c'), 'a%2F..%2Fb%3Fc'],
  [segmentOf('..'), undefined],
  [segmentOf(''), undefined],
  [brandPage('/partner', site), 'https://rumora.example/partner?fromApp=true'],
  [brandPage('partner?id=1#top', site), 'https://rumora.example/partner?id=1&fromApp=true#top'],
  [brandPage('partner?fromApp=true', site), 'https://rumora.example/partner?fromApp=true'],
])('%j is %j', (result, expected) => {
  expect(result).toEqual(expected)
})
