const MAX_LENGTH = 115

/** Short enough for wherever it is shared. */
export const shareText = (text: string) => (text.length > MAX_LENGTH ? `${text.slice(0, MAX_LENGTH - 3)}...` : text)
