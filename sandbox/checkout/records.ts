import { collection } from '../core/collection'

/** A bank account of Rumora. */
interface Bank {
  _id: string
  name: string
  branch: string
  accountName: string
  accountNumber: string
  status: 'active' | 'inactive'
}

const bank = (_id: string, name: string, accountNumber: string, status: Bank['status'] = 'active'): Bank => ({
  _id,
  name,
  branch: 'Jakarta Kuningan',
  accountName: 'PT Rumora Sandbox',
  accountNumber,
  status,
})

/** The bank accounts to which guests transfer money. Their ids are fixed, because the app contains the same ids. */
export const banks = collection<Bank>('banks', () => [
  bank('54ae4f34c01e88df0ef1c02e', 'Mandiri', '1240005550101'),
  bank('54b4c5ba060a1f1d0b25c71d', 'CIMB Niaga', '800155501020'),
  bank('54ae4bad948cffd40e819346', 'BCA', '2175550103'),
  bank('554ae8f5fc79ed321a4ac334', 'Permata', '4105550104', 'inactive'),
])

/** A document with terms that the guest accepts with a booking. */
interface TermsDocument {
  code: string
  file: string
}

export const terms = collection<TermsDocument>('terms', () => [
  { code: 'termConditionRumora', file: 'rental-terms.pdf' },
  { code: 'termConditionRumoraRealtyID', file: 'ketentuan-sewa-rumah.pdf' },
  { code: 'termConditionRumoraRealtyEN', file: 'house-rental-terms.pdf' },
])
