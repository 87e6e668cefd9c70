export {
  requestChat,
  requestTalk,
  requestSendbirdLoginInfo,
  revokeSendbird,
  sendChatResponse,
  signInToCalls,
  voiceCallLog,
} from './chatLoginActions'
export {
  removeBankAccount,
  requestOTPBankAccount,
  requestOTPV2,
  requestVerifyOTP,
  requestVerifyOTPBankAccount,
} from './codeActions'
export { requestAgentPartnerCommissions, requestCommissions, requestRumoraPointHistory } from './listActions'
export {
  removeSavedBankAccount,
  removeSavedCard,
  requestChangePassword,
  requestEditProfile,
  requestForgotPassword,
  requestSaveBankAccount,
  requestSaveCard,
} from './profileActions'
export { fetchUserData, loadUserData, requestDeleteAccount, requestLogout, watchSession } from './sessionActions'
export {
  requestAppleSignIn,
  requestLogin,
  requestLoginGolang,
  requestLoginSSO,
  requestLoginWithFacebook,
  requestRegister,
} from './signInActions'
export { signInByToken } from './tokenSignIn'
export {
  changeShowUpdatePhoneNotif,
  needRelogin,
  requestFetchUserSuccess,
  requestLoginSuccess,
  requestLogoutDone,
  resetWishlist,
  updateSesId,
  updateUserReducer,
} from './updates'
export { doUpdateWishlist, requestWishlist } from './wishlistActions'
