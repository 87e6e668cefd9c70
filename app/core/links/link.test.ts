import { Linking } from 'react-native'

import { brandPathOf, openerOf, openLink, pageOf } from './link'

jest.mock('../environment', () => ({
  envConfig: {
    MOBILE_URL: 'https://m.rumora.example/',
    WEBSITE_URL: 'www.rumora.example',
    API_URL: 'http://localhost:4100/api/',
  },
}))

test.each([
  ['https://m.rumora.example/payment/dana?id=1', '/payment/dana'],
  ['https://rumora.example', '/'],
  ['HTTPS://Promo.Rumora.example/en', '/en'],
  ['http://rumora.example/en', undefined],
  ['https://rumora.example.evil.example/en', undefined],
  ['https://evilrumora.example/en', undefined],
  ['https://rumora.example@evil.example/en', undefined],
  ['https://evil.example/?next=https://rumora.example/payment/dana', undefined],
  ['https://evil.example/#.rumora.example', undefined],
  ['https://evil.example\\.rumora.example/en', undefined],
  ['https://rumora.example:8443/en', undefined],
  ['', undefined],
])('%s is a page of the brand: %s', (url, path) => {
  expect(brandPathOf(url)).toBe(path)
})

test.each([
  ['rumoraapp://promotion', 'app', false],
  ['zizaduvaz://ozozera', 'app', false],
  ['https://rumora.example/en/search', 'app', true],
  ['https://evil.example/rumoraapp://', 'system', true],
  ['http://localhost:4100/files/terms.pdf', 'system', true],
  ['tel:+622155500100', 'system', false],
  ['mailto:help@rumora.example', 'system', false],
  ['http://evil.example', undefined, false],
  ['http://localhost:4101/', undefined, false],
  ['javascript:alert(1)', undefined, false],
  [' java\nscript:alert(1)//https://rumora.example', undefined, false],
  ['data:text/html,<script>alert(1)</script>', undefined, false],
  ['blob:http://localhost:4100/1', undefined, false],
  ['intent://rumora.example#Intent;scheme=https;end', undefined, false],
  ['file:///etc/hosts', undefined, false],
  ['//rumora.example/en', undefined, false],
  ['/en/search', undefined, false],
])('%s is opened by: %s, and is a safe web page: %s', (url, opener, isPage) => {
  expect(openerOf(url)).toBe(opener)
  expect(pageOf(url) !== undefined).toBe(isPage)
})

test.each([
  ['gojek://gopay/pay?id=1', ['gojek:'], true],
  ['https://gojek.example/pay', ['gojek:'], true],
  ['shopeeid://pay', ['gojek:'], false],
  ['javascript:alert(1)', ['gojek:'], false],
  ['data:text/html,gojek:', ['gojek:'], false],
  ['gojek://gopay/pay?id=1', undefined, false],
])('%s opens with the additional schemes %j: %s', async (url, schemes, isOpened) => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined)
  await expect(openLink(url, schemes)).resolves.toBe(isOpened)
  open.mockRejectedValue(new Error('There is no such app'))
  await expect(openLink(url, schemes)).resolves.toBe(false)
})
