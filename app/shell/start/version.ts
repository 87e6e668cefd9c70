/** Whether a version such as "2.9" is below a minimum. It only compares as many parts as the minimum has. */
export function isVersionBelow(installed: string, minimum: string | number): boolean {
  const parts = installed.split('.')
  for (const [position, text] of String(minimum).split('.').entries()) {
    const wanted = Number(text)
    const present = Number(parts[position]) || 0
    if (wanted !== present) return wanted > present
  }
  return false
}
