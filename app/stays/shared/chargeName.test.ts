import { addIndonesian, i18n } from '@/core/texts/i18n'

import { chargeName } from './chargeName'

test.each([
  ['Linen with Weekly Cleaning', 'Linen with Weekly Cleaning', 'Seprai & Pembersihan Mingguan'],
  ['CLEANING FEE', 'Cleaning Fee', 'Biaya Kebersihan'],
  ['Modem Rental 10 GB', 'Modem Rental 10 GB', 'Sewa Modem 10 GB'],
  ['Cleaning tools', 'Cleaning tools', 'Cleaning tools'],
  ['', '', ''],
])('"%s" is "%s" in English and "%s" in Indonesian', async (name, ...names) => {
  await addIndonesian()
  const shown = (['en', 'id'] as const).map(locale => {
    i18n.locale = locale
    return chargeName(name, i18n.t)
  })
  i18n.locale = 'en'
  expect(shown).toEqual(names)
})
