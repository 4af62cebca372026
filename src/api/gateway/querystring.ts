/** The query pairs of one key. A list repeats the key; a record's keys follow in brackets. */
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
