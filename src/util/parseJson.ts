/** What a text says as JSON; undefined when it can't be read, or is missing. */
export const parseJson = (text: string | null | undefined): unknown => {
  try {
    return typeof text === 'string' ? JSON.parse(text) : undefined
  } catch {
    return undefined
  }
}
