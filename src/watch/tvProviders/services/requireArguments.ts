const WITH_AN = ['id', 'msoId']

interface Asked {
  readonly ending?: string
  readonly service?: string
}

const isMissing = (name: string, value: unknown) =>
  value === null || (name === 'clientToken' && value === undefined)

/**
 * Throws if a required argument is null, or if there is no token. Callers without type checks need
 * this.
 */
export const requireArguments = (
  method: string,
  needed: Readonly<Record<string, unknown>>,
  { ending = ' object.', service = 'Pavix' }: Asked = {},
) => {
  const missing = Object.keys(needed).find((name) => isMissing(name, needed[name]))
  if (!missing) return
  const article = WITH_AN.includes(missing) ? 'an' : 'a'
  throw new Error(`[${service}] Method ${method}() requires ${article} ${missing}${ending}`)
}
