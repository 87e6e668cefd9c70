/** Shortens each name to its first word, unless several names share it: "Bandung", but "Jakarta Barat". */
export function tabTitles(names: string[]): string[] {
  const firstWords = names.map(name => name.split(' ')[0] ?? '')
  return names.map((name, index) => {
    const word = firstWords[index] ?? name
    return firstWords.indexOf(word) === firstWords.lastIndexOf(word) ? word : name
  })
}
