type Params = Readonly<Record<string, unknown>>

const SECRET = /password|secret|signature|token/i
const LONGEST = 1000

const parse = (text: string): unknown => {
  try {
    return JSON.parse(text)
  } catch {
    return text
  }
}

/** Strings that `parse` returns unchanged stay as they are. All other values become JSON. */
const write = (value: unknown): string | undefined => {
  if (typeof value === 'string' && parse(value) === value) return value
  try {
    return JSON.stringify(value)
  } catch {
    // JSON can't represent a value that contains itself.
    return undefined
  }
}

/** Writes a screen's parameters as a query. Functions, secrets and long values are left out. */
export const addressQuery = (params: Params): string => {
  const query = new URLSearchParams()
  for (const [name, value] of Object.entries(params)) {
    const text = write(value)
    if (text === undefined || text.length > LONGEST || SECRET.test(name + text)) continue
    query.append(name, text)
  }
  return query.size ? `?${query}` : ''
}

export const readAddressQuery = (query: string): Params =>
  Object.fromEntries([...new URLSearchParams(query)].map(([name, text]) => [name, parse(text)]))
