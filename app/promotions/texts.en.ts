export const promotionsTexts = {
  promotion: {
    daily: 'Daily Promo',
    monthly: 'Monthly Promo',
    yearly: 'Yearly Promo',
    exclusive: 'Exclusive Promo',
    until: 'Until %{date}',
    clickToDetail: 'Click here for promo detail',
    shareContent: '%{title} from %{site}. This promotion is valid until %{timeEnd}.',
    promoPeriod: 'Promo Period',
    howToUsePromo: 'How to Rent a Unit Using Promo',
    isGone: 'This offer is no longer available.',
  },
  promotionDetail: {
    premium: 'Rumora Premium',
    voucherCopied: 'Voucher copied!',
    howToTitle: 'How to obtain Promo',
    tnc: 'Terms & Conditions',
    promoProperty: 'Promo Properties',
    chooseCity: 'Choose City',
    promotionNotFound: "We can't find any promotion with keyword '%{URLPromotion}'",
    seeAvailablePromotions: 'See Other Promotions',
  },
} as const

declare module '@/core/texts/translation' {
  interface TextTables {
    promotions: typeof promotionsTexts
  }
}
