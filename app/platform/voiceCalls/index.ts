interface Credential {
  userId: string
  accessToken: string
}

let user: Credential | undefined

/** Who is signed in to the voice-call service on this device. */
export const voiceCalls = {
  currentUserId: () => user?.userId,
  authenticate(credential: Credential) {
    user = credential
    return Promise.resolve()
  },
  deauthenticate() {
    user = undefined
    return Promise.resolve()
  },
}
