export {
  removeBankAccount,
  requestOTPBankAccount,
  requestOTPV2,
  requestVerifyOTP,
  requestVerifyOTPBankAccount,
} from './signIn/codeActions'
export { requestAgentPartnerCommissions, requestRumoraPointHistory } from './listActions'
export {
  removeSavedBankAccount,
  removeSavedCard,
  requestChangePassword,
  requestEditProfile,
  requestForgotPassword,
  requestSaveBankAccount,
  requestSaveCard,
} from './profile/profileActions'
export { followSession } from './session/followSession'
export { followOtherTabs } from './session/otherTabs'
export { registerPushToken } from './session/pushTokenActions'
export {
  endLeftSessions,
  fetchUserData,
  loadUserData,
  requestDeleteAccount,
  requestLogout,
  watchSession,
} from './session/sessionActions'
export {
  requestAppleSignIn,
  requestLogin,
  requestLoginSSO,
  requestLoginWithFacebook,
  requestRegister,
} from './signIn/signInActions'
export {
  changeShowUpdatePhoneNotif,
  requestChatFailed,
  requestChatStart,
  requestChatSuccess,
  requestLogoutDone,
  updateSesId,
  updateUserReducer,
} from './updates'
export { doUpdateWishlist, requestWishlist } from './wishlist/wishlistActions'
