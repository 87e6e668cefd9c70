/** `raised` is for cards, and `floating` for buttons that float above the page. */
export const shadows = {
  raised: '0 2px 10px rgba(0, 0, 0, 0.1)',
  floating: '0 4px 15px rgba(0, 0, 0, 0.22)',
}
