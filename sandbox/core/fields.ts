export type Fields = Record<string, unknown>

/** Reads a query whose lists and records are in brackets: p[0]=a, p[]=a, p[field]=a. */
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

/** The texts of a list in a query; none when it is absent. */
export const textsIn = (value: unknown): string[] => (Array.isArray(value) ? value.map(String) : [])
