export const searchTexts = {
  searchBox: {
    title: 'Search',
    acPlaceholder: 'Search apartment, villa, house, etc',
    yearPlaceholder: 'Choose number of years',
    monthPlaceholder: 'Choose number of months',
    yearlyFeature: 'INSTALLMENT!',
    dest: 'Destination',
    destPlaceholder: 'City, building, area or landmark',
    refineBtn: 'REFINE SEARCH',
    findBtn: 'FIND ACCOMMODATION',
    nearYou: 'Accommodation Near You',
    accommodations: 'accommodations',
    nearby: 'nearby',
    noResult: 'Sorry, there are no results for "%{query}"',
    tryAnother: 'Please try another keyword',
    checkinDate: 'Check-in Date',
    checkoutDate: 'Check-out Date',
    Building: 'Apartment Building',
    Kompleks: 'Complex',
    Apartment: 'Apartment',
    Landmark: 'Landmark',
    City: 'City',
    Property: 'Property',
    Region: 'Region',
    Google: 'Others',
    Area: 'Area',
    Others: 'Others',
    Recent: 'Recently Viewed 🔍',
    aroundMe: 'Around Me',
    dates: 'Check In - Check Out',
    new: 'NEW!',
    abroad: 'International Booking',
    shared: "Here's a list of properties in %{place} on %{date} that I found. Check it out.",
  },
  unitTypes: { studio: 'Studio', 1: '1BR', 2: '2BR', 3: '3BR+' },
  sellTypes: { 'Full Furnished': 'Full Furnished', Unfurnished: 'Unfurnished' },
  propertyOptions: { inPromotion: 'On Promotion', noMinStay: 'No Minimum Stay' },
  providers: { rpm: 'Rumora', rtr: 'Partner' },
  searchTour: {
    dates: 'Rent a home for 6 months or by the year!',
    installment: 'You can pay in monthly installments',
    sellType: 'Choose Unfurnished for affordable prices, or Full Furnished to move right in!',
    find: 'Find your favorite accommodation now!',
  },
} as const

declare module '@/core/texts/translation' {
  interface TextTables {
    search: typeof searchTexts
  }
}
