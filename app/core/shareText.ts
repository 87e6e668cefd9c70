const MAX_LENGTH = 115

/** Cuts a text to the length that is safe to share. */
export const shareText = (text: string) => (text.length > MAX_LENGTH ? `${text.slice(0, MAX_LENGTH - 3)}...` : text)
