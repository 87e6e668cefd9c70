import { UnbuiltScreen } from '@/components/UnbuiltScreen'

import { routes, stacks, tabs } from './routes'

/** By feature. Whoever builds a screen takes its route off this list. */
const unbuilt = {
  account: `
    editProfile
    changePassword
    registerYourProperty
    otpModal
    login
    register
    forgotPassword
    faq
    changeLanguage
    changeCurrency
    agentPartnerDetail
    agentPartnerLanding
    termsConditions
    privacyPolicy
    propertyRules
    rumoraPointScreen
    rumoraPointHowTo
    rumoraPointHistory
    rumoraPointFAQDescription
    rumoraPointFAQGet
    rumoraPointFAQUse
    rumoraPointFAQTerms
    rumoraPointFAQ`,
  booking: `
    rumoraCouponModal
    offerModal
    rumoraAddOnModal
    accommodationUnitList
    accommodationUnitDetail`,
  bookings: `
    bookingDetail
    bookingHistoryDetail
    bookingCheckIn
    cicilanRumoraDetail
    ExtendBookings
    My Bookings`,
  chat: `
    chat
    question
    detailQuestion
    issue
    dialer
    incomingCall
    Talk to Us`,
  checkout: `
    guestInfo
    paymentScreen`,
  explore: `
    accommodationInternationalBooking
    videoVuzarozar`,
  forsale: `
    buySellSearchModal
    buySellAccommodationList
    buySellAccommodationDetail
    buySellAutocompleteModal
    buySellSortFilterModal
    buyFilterFacilityModal
    buySellTermsConditions`,
  hotels: `
    expediaAccommodationDetailScreen`,
  payment: `
    myPaymentsScreen
    myBankAccount
    addBankAccount
    addCreditCard
    myCard
    creditCard
    bcaKlikpay
    installment
    ovo
    ovoDetail
    dana
    danaDetail
    goPay
    goPayDetail
    shopeePay
    shopeePayDetail
    bankTransfer
    virtualAccount
    virtualAccountDetail
    paymentConfirmation
    kredivo
    kredivoDetail
    addBankAccount
    irisBankModal
    veritransWebView`,
  promotions: `
    promotion
    promotionDetail
    premiumDetail
    promotionSortFilterModal
    promoPushDetailModal
    Promotions`,
  property: `
    accommodationDetailScreen
    wishlist
    accommodationReviews
    accommodationReportQuestionOrReview
    requestViewingModal
    requestViewing
    availCheckModal
    imageGalleryModal
    accommodation360
    accommodationFacilities
    accommodationFurnitures
    accommodationBuildingFacilities
    accommodationRoomFacilities
    accommodationRoomFurnitures
    accommodationDescription
    accommodationQnaListScreen
    accommodationAskQuestion
    Wish List`,
  results: `
    accommodationMap`,
  services: `
    addOnServices
    maintenanceRequest
    privyConf
    privyOption`,
}

test('the routes without a screen of their own are the listed ones', () => {
  const screens = [routes, tabs, ...Object.values(stacks).map(stack => stack.screens)]
    .flatMap(part => Object.entries<{ screen: unknown }>({ ...part }))
    .filter(([, { screen }]) => screen === UnbuiltScreen)
  const listed = Object.values(unbuilt).flatMap(names => names.trim().split(/\n +/))
  expect(screens.map(([name]) => name).sort()).toEqual(listed.sort())
})
