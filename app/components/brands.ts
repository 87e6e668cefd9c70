/** The brand colours of banks, cards and wallets, by their names in lower case. */
export const brandColors: Partial<Record<string, string>> = {
  bca: '#0066AE',
  btn: '#00549A',
  bni: '#00606B',
  bri: '#00529C',
  permata: '#00805A',
  danamon: '#B85400',
  mandiri: '#003D79',
  'mandiri syariah': '#00695C',
  'cimb niaga': '#7B1113',
  visa: '#1A1F71',
  mastercard: '#C9001A',
  gopay: '#00779B',
  ovo: '#4C2A86',
  dana: '#0B6BB8',
  shopeepay: '#C93A1B',
  kredivo: '#B35900',
}

/** The brand names that contain capital letters. All other names in `brandColors` are written in lower case. */
const spellings: Partial<Record<string, string>> = {
  bca: 'BCA',
  btn: 'BTN',
  bni: 'BNI',
  bri: 'BRI',
  permata: 'Permata',
  danamon: 'Danamon',
  'cimb niaga': 'CIMB',
  visa: 'VISA',
  gopay: 'GoPay',
  ovo: 'OVO',
  dana: 'DANA',
  shopeepay: 'ShopeePay',
}

/** Returns the name as the brand spells it. An unknown name is returned unchanged. */
export function brandSpelling(name: string): string {
  const key = name.toLowerCase()
  return spellings[key] ?? (key in brandColors ? key : name)
}
