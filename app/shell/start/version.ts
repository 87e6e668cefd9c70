/** Returns whether a version such as "2.9" is below a minimum. Missing numbers count as 0. */
export function isVersionBelow(installed: string, minimum: string | number): boolean {
  const parts = installed.split('.')
  for (const [position, text] of String(minimum).split('.').entries()) {
    const wanted = Number(text)
    const present = Number(parts[position]) || 0
    if (wanted !== present) return wanted > present
  }
  return false
}
