/** A name as its brand spells it, in a colour of the brand. */
export interface Brand {
  name: string
  color: string
}

/** The brands of banks and cards, by their names in lower case. */
export const brands = {
  bca: { name: 'BCA', color: '#0066AE' },
  btn: { name: 'BTN', color: '#00549A' },
  bni: { name: 'BNI', color: '#00606B' },
  bri: { name: 'BRI', color: '#00529C' },
  permata: { name: 'Permata', color: '#00805A' },
  danamon: { name: 'Danamon', color: '#B85400' },
  mandiri: { name: 'mandiri', color: '#003D79' },
  'mandiri syariah': { name: 'mandiri syariah', color: '#00695C' },
  'cimb niaga': { name: 'CIMB', color: '#7B1113' },
  visa: { name: 'VISA', color: '#1A1F71' },
  mastercard: { name: 'mastercard', color: '#C9001A' },
}

export const findBrand = (name: string) => (brands as Partial<Record<string, Brand>>)[name.toLowerCase()]
