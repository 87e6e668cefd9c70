export type Fields = Record<string, unknown>

/** Parses a query string. Lists and records are written with brackets: `p[0]=a`, `p[]=a`, `p[field]=a`. */
export function parseQuery(search: string): Fields {
  const fields: Fields = {}
  for (const [name, value] of new URLSearchParams(search)) {
    const [, outer, inner] = /^(.+?)\[(.*?)\]$/.exec(name) ?? []
    if (outer === undefined || inner === undefined) fields[name] = value
    else if (inner === '' || /^\d+$/.test(inner)) fields[outer] = [...textsIn(fields[outer]), value]
    else fields[outer] = { ...(fields[outer] as Fields | undefined), [inner]: value }
  }
  return fields
}

/** Returns a list from a parsed query, or an empty list if the value is not a list. */
export const textsIn = (value: unknown): string[] => (Array.isArray(value) ? value.map(String) : [])
