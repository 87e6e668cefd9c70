export interface NamedOption {
  id: string
  name: string
}

const MAX_HITS = 30

/** Returns the first 30 options whose name contains every word of the keyword, or all options without a keyword. */
export function findByWords<Option extends NamedOption>(options: Option[], keyword: string): Option[] {
  if (keyword === '') return options
  const words = keyword.toLowerCase().split(' ')
  return options.filter(({ name }) => words.every(word => name.toLowerCase().includes(word))).slice(0, MAX_HITS)
}
