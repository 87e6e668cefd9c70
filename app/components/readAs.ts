/** Makes screen readers read a text in place of a view's content, such as "2 bathrooms" for an icon and a number. */
export const readAs = (text: string) => ({ role: 'img', 'aria-label': text }) as const
