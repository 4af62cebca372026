/** The pairs of one key: a list repeats it, and a record's own keys go in brackets after it. */
const pairsOf = (key: string, value: unknown): string[] => {
  const pair = (text: unknown) => `${encodeURIComponent(key)}=${encodeURIComponent(String(text))}`
  if (Array.isArray(value)) return value.length ? value.map(pair) : [pair('')]
  if (value instanceof Date) return [pair(value.toISOString())]
  if (typeof value === 'object' && value !== null) return [querystring(value, key)].filter(Boolean)
  return [pair(value)]
}

export const querystring = (parameters: object, prefix = ''): string =>
  Object.entries(parameters)
    .flatMap(([key, value]) => pairsOf(prefix ? `${prefix}[${key}]` : key, value))
    .join('&')
