const MAX_SHARED_LENGTH = 115

/** Shortens a long text for sharing, and marks the end with "...". */
export const shareText = (text: string) =>
  text.length > MAX_SHARED_LENGTH ? `${text.slice(0, MAX_SHARED_LENGTH - 3)}...` : text
