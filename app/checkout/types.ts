import type { Country } from '@/core/types'

/** An account that takes transfers. */
export interface BankRecord {
  _id: string
  name: string
  branch?: string
  accountName?: string
  accountNumber?: string
  status?: string
}

export interface Bank {
  id: string
  name: string
  branch?: string
  accountName?: string
  accountNumber?: string
}

/** A bank that supports refunds. */
export interface IrisBank {
  code: string
  name: string
}

interface CouponDiscount {
  type: 'coupon'
  isCCPromo?: undefined
  couponId: string
  amount: number
  /** The coupon code as the guest typed it. */
  title: string
  doesntGetPoints?: boolean
  disableCC?: boolean
  cfIncluded?: boolean
  /** Whether the deposit need not be paid now. */
  noDeposit?: boolean
}

interface PointDiscount {
  type: 'point'
  isCCPromo?: undefined
  point: number
  amount: number
  title: string
}

interface CardPromo {
  type?: undefined
  isCCPromo: true
  ccPromoId: string
  amount: number
  title: string
}

export type Discount = CouponDiscount | PointDiscount | CardPromo

/** A card payment in so many months, with the bank's fee in percent. */
export interface InstallmentTerm {
  terms: number
  percentage: number
}

export interface InstallmentBank {
  _id: string
  text: string
  value: string
  installment: InstallmentTerm[]
}

/** A service that can be booked along with a stay. */
export interface AddOnItem {
  _id: string
  item?: { name?: string; generalTaskType?: string }
  price?: number
  totalPrice?: number
  description?: string
  description_eng?: string
  isRecurring?: boolean
  isInstallmentPartial?: boolean
  is_rent_modem?: boolean | number
  /** Variants, of which one is chosen. */
  subItem?: AddOnVariant[]
}

export interface AddOnVariant {
  _id: string
  name?: string
  description?: string
  price?: number
  totalPrice?: number
  monthlyDetail?: { price?: number; count?: number }
  dailyDetail?: { price?: number; count?: number }
}

/** A provider of bank transfers: a virtual account, or one of our accounts. */
export interface PaymentProvider {
  _id: string
  name: string
  type: string
  bankId?: string
  isSameSource?: boolean
  disabled?: boolean
}

/** A way to pay, as the backend offers it. */
export interface PaymentMethod {
  _id: string
  type: string
  name: string
  providers?: PaymentProvider[]
  installmentBanks?: { _id: string; name: string; installment?: InstallmentTerm[] }[]
  /** "YYYYMMDDHHmm" */
  maintenance?: { formattedTimeEnd?: string }
  /** Whether the method is disabled. Only counts during maintenance. */
  disabled?: boolean
}

/** Who pays, who stays and what they have agreed to. */
export interface GuestInfo {
  name: string
  email: string
  dialCode: string
  phone: string
  address: string
  idNumber: string
  country?: Partial<Country>
  expediaBedId: string
  roomSmokingStatus: string
  /** "HH:mm" */
  guestCITime: string
  guestName: string
  guestEmail: string
  guestIdNumber: string
  guestAddress: string
  guestDialCode: string
  guestPhone: string
  accessParking: string
  loadingItems: string
  amountItems: string
  saveAccountDetails: boolean
  propertyModification?: string[]
  propertyModificationOthers?: string
}
