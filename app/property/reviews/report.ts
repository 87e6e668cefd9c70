import { withAccount } from '@/account/shared/withAccount'
import { requestChannel } from '@/chat/shared/chatLoginActions'
import { sbSendOnce } from '@/chat/shared/chatService'
import { RumoraSwipeModal } from '@/components/overlays/RumoraSwipeModal'
import { NavigationService } from '@/core/navigation'
import type { AppThunk } from '@/core/state/redux'
import { i18n } from '@/core/texts/i18n'

/** A review or a question that can be reported. */
export interface Reported {
  from: 'reviews' | 'qna'
  author: string
  text: string
}

/** Opens a menu with the option to report a review or a question. */
export const showReportMenu =
  (reported: Reported): AppThunk =>
  dispatch => {
    function handleReport() {
      RumoraSwipeModal.hide()
      dispatch(withAccount(() => NavigationService.navigate('accommodationReportQuestionOrReview', { reported })))
    }
    const { from } = reported
    RumoraSwipeModal.show({
      name: 'ReportQuestionOrReview',
      'aria-label': i18n.t(`propPage.${from}.report`),
      data: { from, handleReport },
    })
  }

/** Sends the report to the user's support chat. Returns whether it has arrived. */
export const reportReview =
  ({ from, author, text }: Reported, reason: string): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { accommodationData } = getState().accommodationReducer
    const message = [i18n.t(`propPage.${from}.report`), accommodationData?.name, `${author}: ${text}`, reason].join(
      '\n',
    )
    const chat = await dispatch(requestChannel())
    if (!chat) return false
    return sbSendOnce(chat, message).then(
      () => true,
      () => false,
    )
  }
