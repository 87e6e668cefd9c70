export const bookingTexts = {
  unitDetailPage: {
    extend: 'Extend',
    maxExceeded: 'This room can only accommodate max %{max} persons. Do you wish to continue?',
    for1Person:
      'This room type is for 1 person only. If you wish to book for more than 1 person, additional booking has to be done in order to match the number of guests that wish to stay in the property.',
    minStayProceed: 'Minimum stay for this unit is %{min} nights. Do you wish to proceed?',
    minStay: 'Minimum stay for this unit is',
    unitDetail: 'Price for %{roomCap} per %{period} (max. %{maxCap})',
    notAvailFor: 'This room is not available for %{period} booking',
    notAvail: 'This room is not available for the selected date, please check other dates for availability',
    notAvailRealty: "Minimum 3 days after today's date",
    instant: 'Your booking will be instantly confirmed',
    manual: 'Your booking status will be notified within %{duration} hour(s)',
    totalFor: 'Total price for',
    book: 'book',
    reqToBook: 'request to book',
    paymentSchedule: 'Payment Schedule',
    simulationInfo: 'Calculation in the simulation table does not include discount and other fees',
    bmInfo: 'Indicated and non-binding (Paid directly to building management)',
    payNow: 'Pay now',
    total: 'Total',
    subtotal: 'Subtotal',
    promo: 'PROMO',
    iplFee: 'IPL',
    stayingUntil: 'You are staying in this unit until',
    manyBookings: 'You have more than 1 booking in this unit',
    loginForCoupon: 'Please log in to use a coupon',
    discount: 'Special Rates (Discount)',
    unitDetails: 'Unit Details',
    roomDetails: 'Room Details',
    todayCINA: 'Sorry, this unit is not available for today check-in',
    pricePerYear: 'Price per year',
    anotherDate: 'Choose another date',
    installment: {
      label: 'Installment / payment plan',
      full: 'Full payment',
      Installment: 'Installment',
      every: 'pay every %{duration}',
      title: 'CHOOSE INSTALLMENT / PAYMENT PLAN',
    },
    iplEstimation: 'IPL Estimation (Free for monthly booking)',
    suggestionMonthly:
      '<b>Do you plan to stay longer?</b><br>Reserve for a long period and choose the monthly installment plan: availability and rates can change at any time without notice.',
    cleaningFeeInfo: 'Will be cleaned once after check out',
    internetIncluded: 'Complimentary limited internet with no charge from building management (T&C applied)',
  },
  couponLeft: {
    minutes: { one: 'a minute', other: '%{count} minutes' },
    hours: { one: 'an hour', other: '%{count} hours' },
    days: { one: 'a day', other: '%{count} days' },
    months: { one: 'a month', other: '%{count} months' },
    years: { one: 'a year', other: '%{count} years' },
  },
  couponDiscount: { amount: 'Disc. %{amount}', percentage: '%{percentage}% OFF', terms: 'T&C' },
  priceOffer: {
    best: 'Best Online Price:',
    yours: 'Your Offer',
    unit: '(per night / per unit)',
    total: 'Total: %{total}',
    make: 'Make Offer',
    negotiating: 'Rumora is negotiating the price for your stay in',
    perNight: 'per night / per unit:',
    payNow: 'Pay Now',
    approved: { title: 'Congratulations, You Did It!', by: 'Your price has been accepted by' },
    waiting: {
      title: 'Your Offer is Being Processed',
      by: 'At this time, Your Offer is being considered by',
      question: 'Are you okay with waiting for a maximum period of <b>1x24 hours</b> to get your desired price?',
      yes: 'Yes, I Want!',
    },
    rejected: {
      title: 'Sorry, Offer Rejected',
      reason: 'Sorry, the price negotiated for your chosen accommodation room cannot be accepted at the moment.',
    },
  },
} as const

declare module '@/core/texts/translation' {
  interface TextTables {
    booking: typeof bookingTexts
  }
}
