/** The first word of each name, or the full name when others begin with the same word: "Jakarta Barat", "Bandung". */
export function tabTitles(names: string[]): string[] {
  const firstWords = names.map(name => name.split(' ')[0] ?? '')
  return names.map((name, index) => {
    const word = firstWords[index] ?? name
    return firstWords.indexOf(word) === firstWords.lastIndexOf(word) ? word : name
  })
}
