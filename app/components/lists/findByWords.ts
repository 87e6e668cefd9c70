export interface NamedOption {
  id: string
  name: string
}

const MAX_HITS = 30

/** The first of those whose name has every word of the keyword somewhere; without a keyword all. */
export function findByWords<Option extends NamedOption>(options: Option[], keyword: string): Option[] {
  if (keyword === '') return options
  const words = keyword.toLowerCase().split(' ')
  return options.filter(({ name }) => words.every(word => name.toLowerCase().includes(word))).slice(0, MAX_HITS)
}
