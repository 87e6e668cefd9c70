/** Turns "jakarta barat" into "Jakarta Barat". */
export const inTitleCase = (text: string) => text.replace(/(^|\s)\S/g, start => start.toUpperCase())
