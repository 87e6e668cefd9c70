/** How money for a bid comes, as it stands in the bid and in the answer to a checkout. */
export interface BidPayment {
  /** "pending" until the backend has received it, then "confirmed". */
  status?: string
  /** In rupiah, without a deposit that is due with it. */
  amount?: number
  /** What has come. */
  realAmount?: number
  paymentType?: string
  /** The account that a manual transfer goes to. */
  bank?: string
  bid?: string
  /** Only once the stay is booked. */
  booking?: string
  orderId?: string
  paymentData?: PaymentData
  ccPromo?: { amount?: number }
  points?: { point: number; amount: number }[]
  coupons?: { code: string; amount: number }[]
}

/** What the gateway has answered; which of it is there depends on the way to pay. */
export interface PaymentData {
  va?: VirtualAccount
  /** Goes before the number of a Mandiri account. */
  biller_code?: string
  /** Links into the wallet's app: ShopeePay opens the first one, GoPay the second. */
  actions?: { url?: string }[]
  /** Dana's page. */
  checkout_url?: string
  /** The page that confirms a card, or Kredivo's. */
  redirect_url?: string
  transaction_id?: string
  /** "201" when a card transaction has begun. It may come as a number. */
  status_code?: string | number
  transaction_status?: string
  dateExpired?: number
  /** In rupiah. */
  fee?: number
}

export interface VirtualAccount {
  /** In any case: "bca", "BNI", "cimb niaga". */
  bank: string
  number: string
}
