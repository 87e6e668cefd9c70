import { NavigationService } from '@/core/navigation'
import type { PhotoSizes } from '@/homes/types'
import { firebase } from '@/platform/firebase'

/** The photos of a home for its gallery, and the data for the analytics events. */
export interface CoverGallery {
  title: string
  images?: (PhotoSizes & { imageDescription?: string })[]
  photo360enabled?: boolean
  photo360?: string
  showRequestViewing?: boolean
  handleRequestViewing?: () => void
  /** Opens the gallery. If missing, a plain gallery with `images` is opened. */
  handleShowImageGallery?: (screenName: string) => void
  genId?: string
  /** The price of the first room. Missing if no room is free. */
  convertedPrice?: string
  displayPrice?: string
  /** "rent" by default. */
  searchType?: 'rent' | 'buy'
}

const SCREEN = 'photos_list'

export function openCoverGallery(cover: CoverGallery) {
  if (!NavigationService.canRun('navigate')) return
  const { title, images, photo360enabled = false, showRequestViewing = false, handleRequestViewing } = cover
  const { genId = '', convertedPrice, displayPrice, searchType, handleShowImageGallery } = cover
  const property = { screen_name: SCREEN, gen_id: genId, property_name: title }
  const price = convertedPrice || 'rented_out'
  const log = (name: string, more: object = {}) => firebase.analytics().logEvent(name, { ...property, ...more })

  if (searchType === 'buy') log('click_photo_list_bs', { price: displayPrice })
  else log('click_photos_list', { price, displayPrice })

  if (handleShowImageGallery) return handleShowImageGallery(SCREEN)
  NavigationService.navigate('imageGalleryModal', {
    title,
    images,
    photo360enabled,
    showRequestViewing,
    handleRequestViewing,
    handleShow360() {
      const { photo360 = '' } = cover
      if (!NavigationService.navigate('accommodation360', { title, photo360 })) return
      log('click_show_360_cam', { screen_name: 'photo_list', price })
    },
    handleChoosePhotoAnalytics: order => log('click_photo', { order }),
    handleTrackEventVideoByGuest: () => log('click_video_by_guest', { price }),
  })
}
