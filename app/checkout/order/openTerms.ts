import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { DEFAULT_ERROR_MESSAGE } from '@/core/constants'
import { envConfig } from '@/core/environment'
import { NavigationService } from '@/core/navigation'
import type { AppThunk } from '@/core/state/redux'
import { i18n } from '@/core/texts/i18n'

import { requestTermsAndConditionsPDF } from '../referenceActions'
import { getTnCPDF, termsCode } from '../selectors'

/** Opens the terms of the current order. Partner hotels have terms of their own. */
export const openTerms =
  (isNetworkStay = false): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const title = i18n.t('common.tnc')
    if (isNetworkStay) {
      NavigationService.navigate('rumoraWebView', { title, webViewURL: envConfig.HOTEL_TERMS[i18n.locale] })
      return
    }
    const code = termsCode(getState().paymentReducer.bid)
    if (!getTnCPDF(getState())) await dispatch(requestTermsAndConditionsPDF(code))
    const url = getTnCPDF(getState())
    if (url) NavigationService.navigate('contractModal', { title, url })
    else DropdownHolder.alert('error', '', DEFAULT_ERROR_MESSAGE)
  }
