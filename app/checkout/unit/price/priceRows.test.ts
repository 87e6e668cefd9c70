import { i18n } from '@/core/texts/i18n'

import { feeRows } from './priceRows'

test('a fee without a title is called "Other fee"', () => {
  const fees = ['Cleaning Fee', ''].map(title => ({ title, amount: 150_000, convertedAmount: 'IDR 150,000' }))
  expect(feeRows(fees, false, i18n.t).map(({ label }) => label)).toEqual(['Cleaning Fee', 'Other fee'])
})
