/** Removes HTML tags from a text. If the last tag is not closed, the text ends before it. */
export const stripHtml = (text: string) => text.replace(/<[^>]*(>|$)/g, '')
