/** `raised` is for cards on the page, `floating` for buttons above it. */
export const shadows = {
  raised: '0 2px 10px rgba(0, 0, 0, 0.1)',
  floating: '0 4px 15px rgba(0, 0, 0, 0.22)',
}
