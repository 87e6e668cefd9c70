const MAX_SHARED_LENGTH = 115

/** Cuts a text to the length that is safe to share. */
export const shareText = (text: string) =>
  text.length > MAX_SHARED_LENGTH ? `${text.slice(0, MAX_SHARED_LENGTH - 3)}...` : text
