/** Removes the markup from a text. A tag that is not closed reaches to the end. */
export const stripHtml = (text: string) => text.replace(/<[^>]*(>|$)/g, '')
