import { maskText } from './maskText'

const expiry = { format: 'MM/YY' }

test.each([
  { type: 'datetime', typed: '12', shown: '12', options: expiry },
  { type: 'datetime', typed: '123', shown: '12/3', options: expiry },
  { type: 'datetime', typed: '12/', shown: '12', options: expiry },
  { type: 'datetime', typed: '12/345', shown: '12/34', options: expiry },
  { type: 'datetime', typed: '31-12 1995', shown: '31/12/1995' },
  { type: 'credit-card', typed: '4111-1111 1111x11112', shown: '4111 1111 1111 1111' },
  { type: 'cel-phone', typed: '081234567890', shown: '0812 3456 7890' },
  { type: 'money', typed: '1,2500000', shown: '12,500,000' },
  { type: 'money', typed: 'Rp', shown: '' },
  { type: 'money', typed: 'IDR 250.000.000', shown: 'IDR 250,000,000', options: { unit: 'IDR' } },
  { type: 'money', typed: 'IDR ', shown: '', options: { unit: 'IDR' } },
  { type: 'custom', typed: 'b1234xyz', shown: 'b 1234 xyz', options: { mask: 'A 9999 AAA' } },
  { type: 'custom', typed: '+62 81', shown: '+62 81', options: { mask: '+62 999' } },
] as const)('$type: "$typed" shows as "$shown"', ({ type, typed, shown, ...rest }) => {
  expect(maskText(typed, type, 'options' in rest ? rest.options : undefined)).toBe(shown)
})
