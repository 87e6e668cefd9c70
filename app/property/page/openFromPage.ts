import { withAccount } from '@/account/shared/withAccount'
import { NavigationService } from '@/core/navigation'
import type { AppThunk } from '@/core/state/redux'
import { i18n } from '@/core/texts/i18n'
import { remoteConfig } from '@/platform/remoteConfig'

import { getAccommodationData } from '../selectors'
import { attributesOf, logOnPage, trackProperty } from './pageEvents'

export const openReviews = (): AppThunk => (_, getState) => {
  const { review } = getAccommodationData(getState())
  if (review && remoteConfig.getValue('show_reviews')) NavigationService.navigate('accommodationReviews', { review })
}

/** Opens the form to request a viewing. Users who are not signed in have to sign in first. */
export const openViewingRequest =
  (screen_name: string, onAsked: () => void): AppThunk =>
  (dispatch, getState) =>
    dispatch(
      withAccount(() => {
        if (!NavigationService.navigate('requestViewingModal')) return
        onAsked()
        dispatch(logOnPage('click_request_showing', { screen_name }))
        dispatch(trackProperty('request_showing_unit', { ...attributesOf(getState()), screen_name }))
      }),
    )

export const show360 =
  (screen_name: string): AppThunk =>
  (dispatch, getState) => {
    const { data } = getAccommodationData(getState())
    if (!data?.photo360) return
    const { name: title, photo360, displayPriceText: price } = data
    if (NavigationService.navigate('accommodation360', { title, photo360 }))
      dispatch(logOnPage('click_show_360_cam', { screen_name, price }))
  }

/** Opens the photo gallery, in which photos and videos by guests have a section of their own. */
export const openPageGallery =
  (screenName: string, showRequestViewing = false, handleRequestViewing?: () => void): AppThunk =>
  (dispatch, getState) => {
    const { data } = getAccommodationData(getState())
    if (!data) return
    const { name: title, images, mediaGuestReview, photo360enabled, isExpedia } = data
    const photos = images.map(image => ({ type: 'photo' as const, ...image }))
    NavigationService.navigate('imageGalleryModal', {
      title,
      photo360enabled,
      // Partner hotels have no 360° view.
      handleShow360: isExpedia ? undefined : () => dispatch(show360(screenName)),
      showRequestViewing,
      handleRequestViewing,
      handleTrackEventVideoByGuest: () => dispatch(logOnPage('click_video_by_guest', { screen_name: 'photos_list' })),
      ...(mediaGuestReview.length === 0
        ? { images }
        : {
            imagesWithSection: [
              { title: i18n.t('propPage.photoSharedByRumora'), media: photos },
              { title: i18n.t('propPage.mediaSharedByGuests'), media: mediaGuestReview },
            ],
          }),
    })
  }
