/** Turns "jakarta barat" into "Jakarta Barat". */
export const inTitleCase = (text: string) => text.replace(/(^|\s)\S/g, start => start.toUpperCase())

/**
 * Turns "GUEST INFO" into "Guest Info", because some screen readers spell words in capitals. Short names such as "OVO"
 * stay as they are.
 */
export const withoutCapitals = (text: string) =>
  text.length > 4 && text === text.toUpperCase() ? inTitleCase(text.toLowerCase()) : text
