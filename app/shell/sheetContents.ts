import { lazySheet } from '@/components/lazyScreen'
import type { ContentTable } from '@/components/overlays/RumoraSwipeModal'
import type { Day } from '@/core/day'
import type { AppliedFilter, StayDurationType } from '@/search/types'

interface Visit {
  rpmReservationId: string
  minDate: string
  maxDate: string
  hotelGenId: string
}

interface AirConditioner {
  id: string
  unit_location: string
}

interface Option {
  value: string
  text: string
}

interface Guests {
  adult: number
  /** -1: not chosen yet. */
  childAges: number[]
}

type Choice = (values: string[]) => void

/** What each named sheet takes in `RumoraSwipeModal.show`, beside the settings of the sheet itself. */
export interface SheetContents {
  OrderDetail: object
  OrderDetailExpedia: object
  ExpediaPriceDetail: {
    data: {
      flagAPI: object
      numberOfNights: number
      numberOfGuests: number
      total: number
      accommodationName: string
      searchTerm: string
      formattedCheckinDate: Day
      formattedCheckoutDate: Day
    }
  }
  EditTime: {
    data: {
      selectedTime: string | null
      formattedCheckinDate: Day
      stayDurationType: StayDurationType
      editTimeFor: 'checkinTime' | 'checkoutTime'
    }
    onSuccess?: (time?: string) => void
  }
  SelectBankAccountDeposit: object
  AddBooking: { onSuccess?: () => void }
  /** Reports the rating that it was opened with. */
  BookingReview: { data: { rating?: number; roomBoy?: string }; onSuccess?: (rating: number) => void }
  ReportRoomboy: { onSuccess?: (rating: number) => void }
  RequestCleaning: { data: Visit & { cleaningCountAvailable: number }; onSuccess?: () => void }
  RequestTungau: { data: Visit & { roomType: string }; onSuccess?: () => void }
  PurchaseServiceAC: {
    data: { rpmReservationId: string; price: number; totalAC: number; serviceACCount: number }
    onPurchase: (quantity: number) => void
  }
  RequestServiceAC: {
    data: Visit & { serviceACCount: number; serviceACRoomList?: AirConditioner[] }
    onSuccess?: () => void
    onPurchaseServiceACPoint: () => void
  }
  ExtendModal: { data: { latestCheckOutDate: Day }; onSuccess?: () => void }
  RequestShowingUnit: {
    propertyId: string
    onSubmitCallback: (visitor: { name: string; phone: string; email: string }) => void
  }
  RealtyCheckUnit: { onSuccess?: (choice: 'book' | 'showing') => void }
  CouponDetail: { data: { code: string; tnc?: string[] } }
  ReportQuestionOrReview: { data: { from: 'reviews' | 'qna'; handleReport: () => void } }
  GuestSearchBox: { data: { initialGuests: Guests }; onSuccess?: (guests: Guests) => void }
  NewDatePicker: {
    data: {
      type?: 'range' | 'single'
      stayDurationType?: StayDurationType
      duration?: number
      checkinDate: Day
      checkoutDate: Day
    }
    onSuccess?: (stay: { checkinDate: Day; checkoutDate: Day; duration: number }) => void
  }
  FurnishedType: {
    data: { sellTypes: Option[]; stayDurationType: StayDurationType; selectedSellTypes: string[] }
    onSuccess?: Choice
  }
  UnitType: {
    data: { unitTypes: Option[]; stayDurationType: StayDurationType; selectedUnitTypes: string[] }
    onSuccess?: Choice
  }
  PropertyType: {
    data: { propertyTypes: Option[]; stayDurationType: StayDurationType; selectedPropertyTypes: string[] }
    onSuccess?: Choice
  }
  Information: { html: string }
  SortFilterModal: { onSuccess?: (filter: AppliedFilter) => void }
  PopupBookingForSomeoneElse: object
  WishlistConfirmation: { data: { propertyImage: string; propertyName: string }; onSuccess?: () => void }
  PromotionSortFilterModal: {
    data: { stayDurationType: StayDurationType }
    onSuccess?: (filter: {
      sortType: string
      selectedPrice: [lowest: number, highest: number]
      selectedProvider: string
      selectedSellType: string
    }) => void
  }
}

const typePickers = () => import('@/results/components/TypePickerModals')

/** Each loads its code when it is first shown: `EditTime: lazySheet(() => import('@/bookings/components/EditCICOTime'))`. */
export const sheetContents: ContentTable = {
  GuestSearchBox: lazySheet(() => import('@/results/components/GuestSearchBoxModal')),
  WishlistConfirmation: lazySheet(() => import('@/property/components/WishlistConfirmationModal')),
  NewDatePicker: lazySheet(() => import('@/results/components/DatePickerModal')),
  FurnishedType: lazySheet(async () => ({ default: (await typePickers()).FurnishedTypeModal })),
  UnitType: lazySheet(async () => ({ default: (await typePickers()).UnitTypeModal })),
  PropertyType: lazySheet(async () => ({ default: (await typePickers()).PropertyTypeModal })),
  SortFilterModal: lazySheet(() => import('@/results/components/filter/SortFilterModal')),
}
