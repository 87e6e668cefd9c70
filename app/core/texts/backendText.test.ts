import { backendText, type BackendText } from './backendText'

test.each<[BackendText | undefined, string, string]>([
  [{ en: 'Pool', id: 'Kolam' }, 'Pool', 'Kolam'],
  [{ en: '', id: 'Kolam' }, 'Kolam', 'Kolam'],
  [{ en: 'Pool', id: undefined }, 'Pool', 'Pool'],
  ['WiFi', 'WiFi', 'WiFi'],
  [{}, '', ''],
  [undefined, '', ''],
])('%j is "%s" in English and "%s" in Indonesian', (text, en, id) => {
  expect([backendText(text, 'en'), backendText(text, 'id')]).toEqual([en, id])
})
