export { removeBankAccount, requestOTPBankAccount, requestVerifyOTPBankAccount } from './signIn/codeActions'
export {
  removeSavedBankAccount,
  removeSavedCard,
  requestEditProfile,
  requestSaveBankAccount,
  requestSaveCard,
} from './profile/profileActions'
export { followSession } from './session/followSession'
export { followOtherTabs } from './session/otherTabs'
export { registerPushToken } from './session/pushTokenActions'
export { endLeftSessions, fetchUserData, loadUserData, requestLogout, watchSession } from './session/sessionActions'
export { requestLoginWithFacebook } from './signIn/signInActions'
export { requestChatFailed, requestChatStart, requestChatSuccess, requestLogoutDone, updateSesId } from './updates'
export { requestWishlist } from './wishlist/wishlistActions'
