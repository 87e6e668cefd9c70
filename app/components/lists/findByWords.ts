export interface NamedOption {
  id: string
  name: string
}

const MAX_HITS = 30

/** The first options whose name contains every word of the keyword. Without a keyword, all options. */
export function findByWords<Option extends NamedOption>(options: Option[], keyword: string): Option[] {
  if (keyword === '') return options
  const words = keyword.toLowerCase().split(' ')
  return options.filter(({ name }) => words.every(word => name.toLowerCase().includes(word))).slice(0, MAX_HITS)
}
